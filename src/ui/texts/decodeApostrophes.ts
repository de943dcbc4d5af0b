import { readString } from '../../core/models/readFields'
import { unescapeHtml } from '../../foundation/text/unescapeHtml'

/** Decodes the apostrophes in names and messages, which arrive as HTML entities. */
export const decodeApostrophes = (text?: string | null) => unescapeHtml(readString(text) ?? '')
