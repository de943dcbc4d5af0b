import { screens } from '../navigation/screens'

/** Real screens may lead elsewhere at once: placeholders stay where a test puts them. */
export function showPlaceholders() {
  for (const name of Object.keys(screens)) Reflect.deleteProperty(screens, name)
}
