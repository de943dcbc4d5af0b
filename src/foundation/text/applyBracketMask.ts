/** One entry for each character: a separator as it stands, or what a typed character must match. */
export type InputMask = readonly (string | RegExp)[]

export type MaskedText = {
  /** What was typed, with the separators that lead up to it. */
  formatted: string
  /** What was typed, without separators. */
  extracted: string
}

/** Fits a text into a mask, whether it has the separators already or not. */
export function applyMask(mask: InputMask, text: string): MaskedText {
  let rest = text
  let formatted = ''
  let extracted = ''
  let separators = ''

  for (const entry of mask) {
    if (typeof entry === 'string') {
      separators += entry
      continue
    }
    // Separators may be digits too: "+1 [000]".
    if (rest.startsWith(separators)) rest = rest.slice(separators.length)
    const next = rest.split('').findIndex((sign) => entry.test(sign))
    if (next < 0) break

    formatted += separators + rest[next]
    extracted += rest[next]
    rest = rest.slice(next + 1)
    separators = ''
  }
  return { formatted, extracted }
}

/**
 * A mask such as "([000]) [000]-[0000]": what stands in brackets is typed, "0" as a digit and any
 * other sign as a letter or a digit.
 */
export function readBracketMask(mask: string): InputMask {
  let isTyped = false
  return mask.split('').flatMap((sign) => {
    if (sign === '[' || sign === ']') {
      isTyped = sign === '['
      return []
    }
    if (!isTyped) return sign
    return sign === '0' ? /\d/ : /[a-z\d]/i
  })
}

export const applyBracketMask = (mask: string, text: string) =>
  applyMask(readBracketMask(mask), text)
