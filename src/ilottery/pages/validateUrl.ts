const completeUrl =
  /^(?:(?:https?|ftp):)?\/\/(?:[^\s/?#]+@)?([^\s/?#:@]+)(?::\d{2,5})?(?:[/?#]\S*)?$/i
const octet = /^(?:25[0-5]|2[0-4]\d|1?\d?\d)$/
const label = /^[\p{L}\d]+(?:-+[\p{L}\d]+)*$/u
const lastLabel = /^\p{L}{2,}$/u

/** Returns whether a string is a complete URL with a public host. */
export function validateUrl(url: string): boolean {
  const [, host = ''] = completeUrl.exec(url) ?? []
  const parts = host.split('.')
  if (parts.length === 4 && parts.every((part) => octet.test(part))) {
    return isPublic(parts.map(Number))
  }
  return (
    parts.length > 1 && parts.every((part) => label.test(part)) && lastLabel.test(parts.at(-1)!)
  )
}

function isPublic([first = 0, second = 0, , last = 0]: number[]) {
  const isPrivate =
    [10, 127].includes(first) ||
    (first === 169 && second === 254) ||
    (first === 192 && second === 168) ||
    (first === 172 && second >= 16 && second <= 31)
  return !isPrivate && first >= 1 && first <= 223 && last >= 1 && last <= 254
}
