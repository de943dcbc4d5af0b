import type { Screens } from '../foundation/navigation/Screens'
import { screens } from '../navigation/screens'
import { toCome } from './PlaceholderScreen'

/** Real screens may lead elsewhere at once: placeholders stay where a test puts them. */
export function showPlaceholders({ except = [] }: { except?: string[] } = {}) {
  for (const name of Object.keys(screens)) {
    if (!except.includes(name)) Object.assign<Screens, Screens>(screens, { [name]: toCome })
  }
}
