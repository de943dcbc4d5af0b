/** Some texts as a file name: "rules-harvest-of-cash". */
export const slugOf = (...texts: string[]) =>
  texts
    .join(' ')
    .toLowerCase()
    .match(/[a-z0-9]+/g)
    ?.join('-') ?? ''

/** The file of a thing's picture: "reward-mountain-bike-square.png". */
export const pictureOf = (kind: string, title: string, size = '') =>
  `${slugOf(kind, title, size)}.png`
