import { i18n, translate } from './i18n'

/** What the transport says of a request without a reason of the back end's. */
export const technical =
  /^(Request failed with status code \d+|Network Error|timeout of \d+ms exceeded)$/

/** What a player reads of a failure, of which there is a text, a key, or no more than a status code. */
export const inPlainWords = (message: string) =>
  technical.test(message) ? i18n.t('error.notAnswered') : translate(message)
