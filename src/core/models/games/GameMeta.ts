/** A kind of game: instant, draw, fast play ... */
export type GameType = { id: number; name: string }

/** A group of tags, such as play styles. */
export type GameTagType = { id: number; name: string }

export type GameTag = { id: number; name: string; gameTagTypeId: number }
