import { readText } from '../../core/models/readAnswer'

/** The layouts that an activity names for its questions, by their place from 1 on. */
export function readLayouts(questionLayout?: string | null): Record<string, string | undefined> {
  try {
    const layouts = JSON.parse(questionLayout || '{}') as Record<string, unknown>
    return Object.fromEntries(
      Object.entries(layouts).map(([place, layout]) => [place, readText(layout)]),
    )
  } catch {
    // A text that can't be read names none.
    return {}
  }
}
