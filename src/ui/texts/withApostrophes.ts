import { readText } from '../../core/models/readAnswer'
import { unescapeHtml } from '../../foundation/text/unescapeHtml'

/** The back end writes the apostrophe of a drawing's or a game's name as an entity. */
export const withApostrophes = (text?: string | null) => unescapeHtml(readText(text) ?? '')
