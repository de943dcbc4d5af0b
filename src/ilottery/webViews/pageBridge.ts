import type { createPageReports } from '../../foundation/createPageReports'
import { errorService } from '../../foundation/errorService'

/** What the pages in a web view may call, by name. The data is whatever the page sent. */
export type PageHandlers = Readonly<Record<string, (data: unknown) => unknown>>

type Call = { type?: unknown; name?: unknown; data?: unknown } | null

/** Calls the function that a page's message asks for. False when the message goes no further. */
export async function answerPage(
  text: string,
  handlers: PageHandlers,
  reports: ReturnType<typeof createPageReports>,
): Promise<boolean> {
  try {
    const message = JSON.parse(text) as Call
    if (message?.type !== 'mvmaFunctionInvocation') return true

    const name = String(message.name)
    const handler = Object.hasOwn(handlers, name) ? handlers[name] : undefined
    if (!handler) throw new Error(`A page called "${name}", which isn't offered to it`)
    await handler(message.data)
    return true
  } catch (error) {
    reports.logException(error)
    return false
  }
}

const functionPath = /^[a-z_$][\w$]*(\.[a-z_$][\w$]*)*$/i

/** The script that calls a function of the page; nothing for a name that could hold more. */
export function scriptToCall(name: string, data?: unknown): string | undefined {
  if (functionPath.test(name)) {
    return `(async () => { try { await window.${name}(${JSON.stringify(data)}) } catch {} })(); true`
  }
  errorService.log('A function of a page was asked for by something other than its name')
  return undefined
}
