import { deviceInfo } from '../device/deviceInfo'
import { createReportQueue } from './reportQueue'

const queue = createReportQueue('CRASH_REPORT_URL')
const { os, systemVersion, appVersion, buildNumber } = deviceInfo
let userId: string | undefined

const report = (content: object) =>
  queue.add({ ...content, userId, os, systemVersion, appVersion, buildNumber })

export const crashReporter = {
  setUserId: (id: string) => void (userId = id),
  log: (line: string) => report({ kind: 'log', line }),
  /** A failure that the app survived. */
  recordError: ({ name, message, stack }: Error) => report({ kind: 'error', name, message, stack }),
}
