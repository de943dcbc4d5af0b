import { errorService } from './errorService'

const most = 5

/**
 * The error service for what a page in a web view causes. Only its first reports go out: it could
 * fill them with its own text.
 */
export function createPageReports(): Pick<typeof errorService, 'log' | 'logException'> {
  let left = most
  const mayReport = () => left-- > 0
  return {
    log: (message) => mayReport() && errorService.log(message),
    logException: (error) => mayReport() && errorService.logException(error),
  }
}
