import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openSignIn, readState, sendForm, signIn, signOut } from './signIn.ts'
import { tab } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

const sandbox = withSandbox()

describe('a sign-in that was given up', () => {
  /** Signs a player in up to the answer of this path, which comes when it is let go. */
  async function beginSignIn(page: Page, path: string) {
    const { promise: until, resolve: letGo } = Promise.withResolvers<void>()
    sandbox.fail({ path, method: 'POST', times: 1, until })
    const sent = page.waitForRequest((request) => new URL(request.url()).pathname === path)
    await openSignIn(page)
    await sendForm(page, 'restricted')
    const answer = (await sent).response()
    return async () => {
      letGo()
      await answer
    }
  }

  async function seeOnlyPlayer(page: Page) {
    await page.waitForTimeout(300) // A late answer may still do something.
    const { authentication } = JSON.parse(await readState(page)) as { authentication: object }
    assert.deepEqual(playersIn(JSON.stringify(authentication)), ['player'])
    assert.deepEqual(playersIn(await page.evaluate(() => document.cookie)), ['player'])
  }

  const close = (page: Page) => page.getByRole('button', { name: 'Back button' }).click()

  for (const [who, path] of [
    ['site', '/api/v1/login'],
    ['vendor', '/Login'],
  ] as const) {
    test(`does nothing to the next one when the ${who} answers late`, async () => {
      const page = await openApp(sandbox.address)
      const answer = await beginSignIn(page, path)
      await close(page)
      await signIn(page, 'player')
      await answer()
      await seeOnlyPlayer(page)
    })
  }

  test('ends before the next one begins when the loyalty platform answers late', async () => {
    const page = await openApp(sandbox.address)
    const answer = await beginSignIn(page, '/auth-gateway/auth/login')
    await close(page)
    // The vendor has let him in.
    await signOut(page)
    await page.waitForTimeout(600) // After half a second the home screen opens.
    await openSignIn(page)
    await sendForm(page, 'player')
    await answer()
    await tab(page, 'Profile Tab').waitFor()
    await seeOnlyPlayer(page)
  })
})

/** Who the tokens in a text speak of. */
function playersIn(text: string) {
  const claims = [...text.matchAll(/eyJ[\w-]*\.([\w-]+)/g)].map(([, part]) =>
    Buffer.from(part!, 'base64url').toString(),
  )
  return [...new Set(claims.flatMap((claim) => /\w+(?=@orvale)/.exec(claim)?.[0] ?? []))]
}
