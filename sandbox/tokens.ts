import { Reply, type Handler, type SandboxRequest } from './http.ts'

const base64url = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

/** A JSON Web Token whose signature nobody checks. */
export function makeToken(claims: Record<string, unknown>, lifetimeSeconds: number) {
  const iat = Math.floor(Date.now() / 1000)
  const payload = { iat, exp: iat + lifetimeSeconds, ...claims }
  return `${base64url({ alg: 'HS256', typ: 'JWT' })}.${base64url(payload)}.sandbox`
}

function readToken(token: string | undefined): { login?: string; exp?: number } | undefined {
  const payload = token?.split('.')[1]
  if (!payload) return undefined
  try {
    return JSON.parse(Buffer.from(payload, 'base64url').toString())
  } catch {
    return undefined // A token that can't be read counts as none.
  }
}

/** The player that a token names, until it ends. */
export function loginOf(token: string | undefined): string | undefined {
  const { login, exp } = readToken(token) ?? {}
  return exp && exp * 1000 > Date.now() ? login : undefined
}

/** The login of the player whose access cookie came with the request. */
export const playerOf = ({ cookies }: SandboxRequest) => loginOf(cookies.access_token)

/** Lets only signed-in players through. */
export const forPlayer =
  (handler: Handler): Handler =>
  (request, world) =>
    playerOf(request)
      ? handler(request, world)
      : new Reply(401, { status: 401, title: 'Unauthorized', message: 'error.http.401' })
