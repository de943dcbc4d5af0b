const characters: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
}

/** Plain texts of some back ends name these characters as HTML does. One that is missing is empty. */
export const unescapeHtml = (text = '') =>
  text.replace(/&(amp|lt|gt|quot|#39);/g, (entity) => characters[entity] ?? entity)
