import { crashReporter } from '../platform/crashReporter'

/** Hands failures and log lines to the crash reporter, and never fails its caller. */
export const errorService = {
  withUser: (id: string) => {
    quietly(() => crashReporter.setUserId(id))
    return errorService
  },

  log: (message: unknown) => quietly(() => crashReporter.log(toJson({ message }))),

  logException: (error: unknown) =>
    quietly(() =>
      crashReporter.recordError(error instanceof Error ? bare(error) : new Error(toJson(error))),
    ),
}

function quietly(report: () => void) {
  try {
    report()
  } catch {
    // A report that fails is lost: there is nobody else to tell.
  }
}

// An error of a request also holds its address, headers and body: tokens and passwords.
function bare({ name, message, stack }: Error) {
  const copy = new Error(withoutQueries(message))
  copy.name = name
  copy.stack = stack && withoutQueries(stack)
  return copy
}

/** Any word with a slash or an equals sign may be an address. */
const withoutQueries = (text: string) =>
  text.replace(/[^\s"']+/g, (word) => (/[/=]/.test(word) ? word.replace(/[?#].*/, '') : word))

function toJson(value: unknown) {
  return JSON.stringify(value, function (this: Record<string, unknown>, key, field: unknown) {
    // `field` is what the error's own `toJSON` made of it, which tells too much.
    const original = this[key]
    if (!(original instanceof Error)) return field
    return { name: original.name, message: withoutQueries(original.message) }
  })
}
