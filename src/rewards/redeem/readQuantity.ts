/** What the field shows once the player has typed a text; nothing when that is no quantity. */
export function readQuantity(typed: string, most: number) {
  const text = typed.replace(/\s/g, '')
  if (!text) return ''
  const quantity = parseInt(text, 10)
  if (quantity > most) return String(most || 1)
  return quantity >= 1 ? String(quantity) : undefined
}
