import { crashReporter } from '../platform/reports/crashReporter'

/** The longest text of a report, so that it can't hold a whole page. */
const longest = 2000

/** Hands failures and log lines to the crash reporter, and never fails its caller. */
export const errorService = {
  withUser: (id: string) => {
    quietly(() => crashReporter.setUserId(id))
    return errorService
  },

  log: (message: unknown) => quietly(() => crashReporter.log(toJson({ message }))),

  logException: (error: unknown) =>
    quietly(() => crashReporter.recordError(error instanceof Error ? bare(error) : made(error))),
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
  const copy = new Error(clean(message))
  copy.name = name
  // Most engines begin the stack with the message.
  copy.stack = stack && clean(stack.replace(message, ''))
  return copy
}

/** The stack of such an error would tell of this file alone. */
function made(value: unknown) {
  const error = new Error(toJson(value))
  error.stack = undefined
  return error
}

/** Drops the queries of addresses; any word with a slash or an equals sign may be one. */
const clean = (text: string) =>
  text
    .slice(0, longest)
    .replace(/[^\s"']+/g, (word) => (/[/=]/.test(word) ? word.replace(/[?#].*/, '') : word))

function toJson(value: unknown) {
  const text = JSON.stringify(value, function (this: Record<string, unknown>, key, field: unknown) {
    // `field` is what the error's own `toJSON` made of it, which tells too much.
    const original = this[key]
    if (original instanceof Error) return { name: original.name, message: clean(original.message) }
    // What a back end answered may be long and personal.
    if (key === 'payload') return statusOf(field)
    return typeof field === 'string' ? clean(field) : field
  })
  return text?.slice(0, longest)
}

function statusOf(answer: unknown) {
  const { status } = (answer ?? {}) as { status?: unknown }
  return typeof status === 'number' ? { status } : undefined
}
