type Settings = Record<string, unknown>

/** The settings of a small game, as record or JSON text, under keys such as "maxPrize". */
export function convertToGameConfig(value: unknown): Settings | undefined {
  if (!value) return undefined
  const parsed: unknown = typeof value === 'string' ? JSON.parse(value) : value
  return withCamelKeys(parsed) as Settings
}

/** How a small game looks; the back end writes it like the settings. */
export const convertToGameFace = convertToGameConfig

function withCamelKeys(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withCamelKeys)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [camelCase(key), field]))
}

function camelCase(key: string): string {
  return key
    .replace(/[a-z](?=[A-Z])|[A-Za-z](?=\d)|\d(?=[A-Za-z])/g, '$& ')
    .split(/[^A-Za-z\d]+/)
    .filter(Boolean)
    .map((word) => word.toLowerCase())
    .map((word, index) => (index ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('')
}
