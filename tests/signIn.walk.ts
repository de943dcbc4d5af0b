import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import {
  field,
  goToReward,
  openApp,
  openSignIn,
  readState,
  registerAtVendor,
  sees,
  sendForm,
  signIn,
  waitForAccount,
} from './signIn.ts'
import { header, tab } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

declare const appStore: { persistentStore: { flush(): Promise<void> } }

const sandbox = withSandbox()

const sent = (path: string) => sandbox.requests().filter((request) => request.path === path)

describe('the sign-in form', () => {
  test('each player is let in, or told why not', async () => {
    const page = await openApp(sandbox.address)
    await openSignIn(page)
    for (const [name, reason] of [
      ['nobody', 'Your username or password is invalid.'],
      ['closed', 'Your username or password is invalid.'],
      ['unconfirmed', 'Your account is not yet confirmed.'],
      ['locked', 'Too many password attempts.'],
      ['legacy', 'Password change required.'],
    ] as const) {
      await sendForm(page, name)
      await sees(page, reason)
      await field(page, 'Username').fill('some')
      await page.getByText(reason).waitFor({ state: 'detached' })
    }

    await sendForm(page, 'suspended')
    await sees(page, 'Your account is suspended.')
    await page.getByRole('button', { name: 'OK', exact: true }).click()

    await sendForm(page, 'restricted')
    await tab(page, 'Profile Tab').waitFor()
    await waitForAccount(page)
    assert.match(await readState(page), /"firstName":"Ben"/)
  })

  test('the fifth wrong password locks the account', async () => {
    const page = await openApp(sandbox.address)
    await openSignIn(page)
    for (let attempt = 1; attempt <= 5; attempt++) {
      await sendForm(page, 'player', `wrong${attempt}`)
      await sees(page, attempt < 5 ? 'Your username or password is invalid.' : 'Too many password')
    }
  })

  test('each field says what is wrong, and nothing is sent before all is right', async () => {
    const page = await openApp(sandbox.address)
    await openSignIn(page)
    const [username, password] = [field(page, 'Username'), field(page, 'Password')]
    const button = page.getByRole('button', { name: 'SIGN IN', exact: true })

    await username.fill('ann')
    await sees(page, '* Username does not match characters length')
    await username.fill('ann lee')
    await sees(page, '* Username should only contain letters and digits')
    await username.fill('')
    await sees(page, 'Username required')
    await username.fill('annlee')
    assert.equal(await page.getByText('Username required').count(), 0)
    await password.fill('   ')
    assert.ok(await button.isDisabled())
    await password.fill('a<b')
    await sees(page, "* The following characters are not allowed: '<' and '>'.")
    await password.press('Enter')
    assert.equal(sent('/api/v1/login').length, 0)
  })

  test('without a network all that was typed stays, and the keyboard sends it again', async () => {
    const page = await openApp(sandbox.address)
    await openSignIn(page)
    sandbox.fail({ path: '/api/v1/login', cut: true })
    await sendForm(page, 'player')
    await sees(page, 'Failed to connect')
    await page.getByRole('button', { name: 'OK', exact: true }).click()

    sandbox.clearFaults()
    assert.equal(await field(page, 'Username').inputValue(), 'player')
    await page.getByRole('button', { name: 'Show password' }).click()
    assert.notEqual(await field(page, 'Password').getAttribute('type'), 'password')
    await field(page, 'Password').press('Enter')
    await tab(page, 'Profile Tab').waitFor()
  })

  test('whom the vendor does not know registers there, and goes on to where he was going', async () => {
    const page = await openApp(sandbox.address)
    await goToReward(page)
    await openSignIn(page)
    await sendForm(page, 'newcomer')
    await registerAtVendor(page)
    await header(page, 'Redeem Reward').waitFor()
    assert.match(await readState(page), /"firstName":"Chloe"/)
  })

  test('a second press changes nothing', async () => {
    const page = await openApp(sandbox.address)
    await openSignIn(page)
    sandbox.fail({ path: '/api/v1/login', delayMs: 300, times: 1 })
    await sendForm(page, 'player')
    await page.getByRole('button', { name: 'SIGN IN', exact: true }).click({ force: true })
    await field(page, 'Password').press('Enter')
    await tab(page, 'Profile Tab').waitFor()
    assert.equal(sent('/api/v1/login').length, 1)
    assert.equal(sent('/Login').length, 1)
  })

  const close = (page: Page) => page.getByRole('button', { name: 'Back button' }).click()

  for (const [path, giveUp] of [
    ['/api/v1/login', close],
    ['/Login', close],
    // By now the vendor has let the player in.
    ['/auth-gateway/auth/login', (page: Page) => close(page).then(() => signOut(page))],
  ] as const) {
    test(`a late answer of ${path} to a sign-in that was given up changes nothing`, async () => {
      const page = await openApp(sandbox.address)
      await openSignIn(page)
      sandbox.fail({ path, method: 'POST', delayMs: 3000, times: 1 })
      const late = page.waitForRequest((request) => new URL(request.url()).pathname === path)
      await sendForm(page, 'restricted')
      const answer = (await late).response()
      await giveUp(page)

      await signIn(page, 'player')
      await answer
      await page.waitForTimeout(300)
      const { authentication } = JSON.parse(await readState(page)) as { authentication: object }
      const cookies = await page.evaluate(() => document.cookie)
      assert.deepEqual(playersIn(JSON.stringify(authentication)), ['player'])
      assert.deepEqual(playersIn(cookies), ['player'])
    })
  }
})

/** Who the tokens in a text speak of. */
function playersIn(text: string) {
  const claims = [...text.matchAll(/eyJ[\w-]*\.([\w-]+)/g)].map(([, part]) =>
    Buffer.from(part!, 'base64url').toString(),
  )
  return [...new Set(claims.flatMap((claim) => /\w+(?=@orvale)/.exec(claim)?.[0] ?? []))]
}

async function signOut(page: Page) {
  await page.getByRole('button', { name: /stack navigator$/ }).click() // The menu
  await page.getByText('Sign Out', { exact: true }).click()
  await tab(page, 'Sign In Tab').waitFor()
  await page.waitForTimeout(600) // After half a second the home screen opens.
}

describe('a signed-in player', () => {
  test('stays signed in over a restart, and sees where he was going', async () => {
    const page = await openApp(sandbox.address)
    await goToReward(page)
    await openSignIn(page)
    await sendForm(page, 'player')
    await header(page, 'Redeem Reward').waitFor()

    await page.reload()
    await tab(page, 'Profile Tab').waitFor()
  })

  test('who signs out without a network is signed out, and leaves nothing to the next', async () => {
    const page = await openApp(sandbox.address)
    await signIn(page, 'player')
    await waitForAccount(page)
    sandbox.fail({ path: 'gateway', cut: true })
    sandbox.fail({ path: '/Logout', cut: true })
    await signOut(page)
    await page.evaluate(() => appStore.persistentStore.flush())
    assert.doesNotMatch(await page.evaluate(() => document.cookie), /token=/)

    sandbox.clearFaults()
    await page.reload()
    await tab(page, 'Sign In Tab').waitFor()
    assert.doesNotMatch(await readState(page), /Ann|player@|vendor-session/)
  })

  test('no token or password stands in a report or an address', async () => {
    const page = await openApp(sandbox.address)
    const told: string[] = []
    page.on('console', (message) => told.push(message.text()))
    page.on('framenavigated', (frame) => told.push(frame.url()))
    sandbox.fail({ path: '/auth-gateway/auth/login', status: 500 })
    await openSignIn(page)
    await sendForm(page, 'player')
    while (!sent('/auth-gateway/auth/login').length) await page.waitForTimeout(50)
    await page.locator('button:enabled', { hasText: 'SIGN IN' }).waitFor()
    sandbox.clearFaults()
    await sendForm(page, 'player')
    await tab(page, 'Profile Tab').waitFor()
    await page.waitForTimeout(1500) // Reports are sent a second after they are made.

    const secrets = /Orvale#2026|eyJ|vendor-session-/
    assert.doesNotMatch(JSON.stringify([told, sandbox.reports()]), secrets)
  })
})
