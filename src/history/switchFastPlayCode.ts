/** Moves the character whose position differs in Fast Play codes. The code begins at `start`. */
export function switchFastPlayCode(text: string, start = 0) {
  if (text.length < 26) return text
  const [to, from] = [start + 16, start + 21]
  return text.slice(0, to) + text[from] + text.slice(to, from) + text.slice(from + 1)
}
