import { typography } from '../typography'

type Title = { title: string; width: number }

/** One size for a whole row of titles: as small as the longest word among them needs. */
export function sharedLetterSize(titles: readonly Title[], style = typography().button) {
  const { fontSize = 14, letterSpacing = 0 } = style
  // A capital is some 0.7 wide.
  const fitting = titles.map(({ title, width }) => {
    const letters = Math.max(...title.split(/[\s-]/).map((word) => word.length))
    return ((width - 4) / letters - letterSpacing) / 0.7
  })
  return Math.min(fontSize, Math.max(10, Math.min(...fitting)))
}
