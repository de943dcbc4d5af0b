const secretNames = /(SECRET|TOKEN|API_KEY|TENANT_KEY|CONSUMER_KEY)$|^HEADERS_/

/** The mask is as long for every secret, also for one that the build doesn't have. */
const mask = '********'

/**
 * The settings of the build, or the facts of a phone, as texts. Secrets don't show, and what can't be
 * read has no row.
 */
export const listRows = (table: object) =>
  Object.keys(table).flatMap((name) => {
    try {
      const value: unknown = table[name as never]
      return value === null ? [] : { name, value: show(name, value) }
    } catch {
      // The other rows are still worth reading.
      return []
    }
  })

function show(name: string, value: unknown): string {
  if (secretNames.test(name)) return mask
  if (typeof value === 'boolean') return value ? 'Yes' : 'No'
  if (typeof value === 'string') return value
  if (typeof value === 'number') return Number.isNaN(value) ? '' : String(value)
  // Functions tell something only later.
  if (typeof value !== 'object' || !value) return ''
  return Object.entries(value)
    .map(([inner, one]: [string, unknown]) => show(inner, one))
    .join(',')
}
