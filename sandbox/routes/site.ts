import type { AccountState } from '../data/account.ts'
import { recordOf, Reply, type Handler, type Routes } from '../http.ts'
import { writePage } from '../pages/writePage.ts'
import { writePdf } from '../pictures/writePdf.ts'
import { makeToken } from '../tokens.ts'
import { countWrongPassword } from './session.ts'

const refuse = (errorCode: string, status = 401) =>
  new Reply(status, { status: 'error', errorCode })

/** A suspended player can still use the site. */
const reasons: Partial<Record<AccountState, string>> = {
  new: 'ACCOUNT_NOT_CONFIRMED',
  locked: 'ACCOUNT_LOCKED',
  closed: 'INVALID_CREDENTIALS',
  legacy: 'PASSWORD_CHANGE_REQUIRED',
}

/** A player's user name here is the e-mail address up to the "@". */
const logIn: Handler = (request, world) => {
  if (!request.headers['x-api-key']) return refuse('INVALID_API_KEY')
  const { username, password } = recordOf(request) as Record<string, string | undefined>
  if (!username || !password) return refuse('MISSING_REQUEST_BODY', 400)

  const name = username.toLowerCase()
  const account = world.account.accounts.find(({ login }) => login.split('@')[0] === name)
  if (!account) return refuse('INVALID_CREDENTIALS')

  const reason = reasons[account.state]
  if (reason) return refuse(reason)
  if (account.password !== password) {
    return refuse(countWrongPassword(account, world) ? 'INVALID_CREDENTIALS' : 'ACCOUNT_LOCKED')
  }
  account.wrongPasswords = 0
  return { status: 'success', token: makeToken({ login: account.login }, 3600) }
}

const html = (text: string) => new Reply(200, text, { 'content-type': 'text/html; charset=utf-8' })

const showPage: Handler = ({ params: { folder = '', page = '' } }, { site }) =>
  html(writePage(page, site.pages[page], ['videos', 'podcasts'].includes(folder)))

/** The player of the site, for the address of a video. */
const playVideo: Handler = ({ query }, { site }) => {
  const name = query.get('id')?.split('/').at(-1) ?? ''
  return html(writePage(name, site.pages[name], true))
}

export const siteRoutes: Routes = {
  'GET /Data/OpenPageApp.json': (_, { site: { openPage } }) => ({ openPage }),
  'GET /Data/WhitelistPageApp.json': (_, { site }) => site.whitelist,
  'POST /api/v1/login': logIn,
  'GET /Content/Docs/VESK_IdentificationAffidavit.pdf': () =>
    new Reply(200, writePdf('Affidavit of Identification', ['Name:', 'Address:', 'Signature:']), {
      'content-type': 'application/pdf',
    }),
  'GET /video.html': playVideo,
  'GET /': showPage,
  'GET /:page': showPage,
  'GET /:folder/:page': showPage,
}
