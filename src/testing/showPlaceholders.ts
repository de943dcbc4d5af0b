import { screens } from '../navigation/screens'

/** Real screens may lead elsewhere at once: placeholders stay where a test puts them. */
export function showPlaceholders({ except = [] }: { except?: string[] } = {}) {
  for (const name of Object.keys(screens)) {
    if (!except.includes(name)) Reflect.deleteProperty(screens, name)
  }
}
