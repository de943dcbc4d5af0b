import { readText } from '../../core/models/readAnswer'

/** The back end writes the apostrophe of a drawing's or a game's name as an entity. */
export const withApostrophes = (text?: string | null) =>
  (readText(text) ?? '').replace(/&#39;/g, "'")
