/** Turns words into a file name without an extension, such as "rules-harvest-of-cash". */
export const toSlug = (...words: string[]) =>
  words
    .join(' ')
    .toLowerCase()
    .match(/[a-z0-9]+/g)
    ?.join('-') ?? ''

/** Returns the file name of a picture, such as "reward-mountain-bike-square.png". */
export const toPictureName = (kind: string, title: string, size = '') =>
  `${toSlug(kind, title, size)}.png`
