import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { openPage } from './browser.ts'
import { field, openSignIn, sendForm, signIn } from './signIn.ts'
import { header, tab } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

type State = Record<string, Record<string, unknown>>
declare const appStore: {
  store: { getState(): State; dispatch(action: object): unknown }
  persistentStore: { flush(): Promise<void> }
}

const sandbox = withSandbox()

async function openApp() {
  const page = await openPage(sandbox.address)
  await tab(page, 'Home Tab').waitFor()
  return page
}

const readState = (page: Page) => page.evaluate(() => JSON.stringify(appStore.store.getState()))

const sent = (path: string) => sandbox.requests().filter((request) => request.path === path)

/** The text of every alert on the page. */
const sees = (page: Page, text: string) => page.getByText(text).first().waitFor()

describe('the sign-in form', () => {
  test('each player is let in, or told why not', async () => {
    const page = await openApp()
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
    await page.waitForFunction(() => appStore.store.getState().authentication?.account)
    assert.match(await readState(page), /"firstName":"Ben"/)
  })

  test('the fifth wrong password locks the account', async () => {
    const page = await openApp()
    await openSignIn(page)
    for (let attempt = 1; attempt <= 5; attempt++) {
      await sendForm(page, 'player', `wrong${attempt}`)
      await sees(page, attempt < 5 ? 'Your username or password is invalid.' : 'Too many password')
    }
  })

  test('each field says what is wrong, and nothing is sent before all is right', async () => {
    const page = await openApp()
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
    const page = await openApp()
    await openSignIn(page)
    sandbox.fail({ path: '/api/v1/login', cut: true })
    await sendForm(page, 'player')
    await sees(page, 'Failed to connect')
    await page.getByRole('button', { name: 'OK', exact: true }).click()

    sandbox.clearFaults()
    assert.equal(await field(page, 'Username').inputValue(), 'player')
    await page.getByRole('button', { name: 'Show password' }).click()
    assert.equal(await field(page, 'Password').getAttribute('type'), 'text')
    await field(page, 'Password').press('Enter')
    await tab(page, 'Profile Tab').waitFor()
  })

  test('a second press changes nothing', async () => {
    const page = await openApp()
    await openSignIn(page)
    sandbox.fail({ path: '/api/v1/login', delayMs: 300, times: 1 })
    await sendForm(page, 'player')
    await page.getByRole('button', { name: 'SIGN IN', exact: true }).click({ force: true })
    await field(page, 'Password').press('Enter')
    await tab(page, 'Profile Tab').waitFor()
    assert.equal(sent('/api/v1/login').length, 1)
    assert.equal(sent('/auth-gateway/auth/login').length, 1)
  })

  test('a late answer to a sign-in that was given up lets nobody in', async () => {
    const page = await openApp()
    for (const path of ['/api/v1/login', '/Login', '/auth-gateway/auth/login']) {
      sandbox.fail({ path, method: 'POST', delayMs: 1500, times: 1 })
      await openSignIn(page)
      await sendForm(page, 'restricted')
      while (!sent(path).length) await page.waitForTimeout(20)
      await page.getByRole('button', { name: 'Back button' }).click()

      await signIn(page, 'player')
      await page.waitForTimeout(1600)
      const tokens = await page.evaluate(() => document.cookie)
      const held = JSON.parse(await readState(page)) as { authentication: object }
      for (const text of [tokens, JSON.stringify(held.authentication)]) {
        const logins = [...text.matchAll(/access_token=([^;]+)|"uid":"([^"]+)"/g)]
        assert.ok(logins.length)
        for (const [, token, uid] of logins) {
          const login = uid ?? Buffer.from(token!.split('.')[1]!, 'base64url').toString()
          assert.match(login, /player@/, path)
        }
      }
      await signOut(page)
      sandbox.reset()
    }
  })
})

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByText('Sign Out', { exact: true }).click()
  await tab(page, 'Sign In Tab').waitFor()
}

describe('a signed-in player', () => {
  test('stays signed in over a restart, and sees where he was going', async () => {
    const page = await openApp()
    await page.evaluate(() =>
      appStore.store.dispatch({
        type: 'authentication/SET_ROUTE',
        payload: { route: 'RewardDetailScreen', routeParams: { rewardId: 501 } },
      }),
    )
    await openSignIn(page)
    await sendForm(page, 'player')
    await header(page, 'Reward Details').waitFor()

    await page.reload()
    await tab(page, 'Profile Tab').waitFor()
  })

  test('who signs out without a network is signed out, and leaves nothing to the next', async () => {
    const page = await openApp()
    await signIn(page, 'player')
    await page.waitForFunction(() => appStore.store.getState().authentication?.account)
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
    const page = await openApp()
    const told: string[] = []
    page.on('console', (message) => told.push(message.text()))
    page.on('framenavigated', (frame) => told.push(frame.url()))
    sandbox.fail({ path: '/auth-gateway/auth/login', status: 500, times: 1 })
    await openSignIn(page)
    await sendForm(page, 'player')
    while (!sent('/auth-gateway/auth/login').length) await page.waitForTimeout(50)
    await page.getByRole('button', { name: 'Back button' }).click()
    await signIn(page, 'player')
    await page.waitForTimeout(1500) // Reports are sent a second after they are made.

    const secrets = /Orvale#2026|eyJ|vendor-session-/
    assert.doesNotMatch(JSON.stringify([told, sandbox.reports()]), secrets)
  })
})
