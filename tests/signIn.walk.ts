import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import {
  openApp,
  openSignIn,
  readState,
  sendForm,
  signIn,
  signOut,
  waitForAccount,
} from './signIn.ts'
import { header, tab } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

const sandbox = withSandbox()

describe('a signed-in player', () => {
  test('sees where he was going, and stays signed in over a restart', async () => {
    const page = await openApp(`${sandbox.address}?link=RewardDetailScreen/501`)
    await header(page, 'Redeem Reward').waitFor()
    await openSignIn(page)
    await sendForm(page, 'restricted')
    await header(page, 'Redeem Reward').waitFor()

    await page.reload()
    await tab(page, 'Profile Tab').waitFor()
    await waitForAccount(page)
    assert.match(await readState(page), /"firstName":"Ben"/)
  })

  test('who signs out without a network is signed out, and leaves nothing to the next', async () => {
    const page = await openApp(sandbox.address)
    await signIn(page, 'player')
    await waitForAccount(page)
    sandbox.fail({ path: 'gateway', cut: true })
    sandbox.fail({ path: '/Logout', cut: true })
    await signOut(page)
    await page.evaluate(() => appStore.persistentStore.flush())
    await page.waitForFunction(() => !document.cookie.includes('token='))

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
    const failed = page.waitForResponse((answer) => answer.status() === 500)
    sandbox.fail({ path: '/auth-gateway/auth/login', status: 500 })
    await openSignIn(page)
    await sendForm(page, 'player')
    await failed
    await page.locator('button:enabled', { hasText: 'SIGN IN' }).waitFor()
    sandbox.clearFaults()
    await sendForm(page, 'player')
    await tab(page, 'Profile Tab').waitFor()
    await page.waitForTimeout(1500) // Reports are sent a second after they are made.

    const secrets = /Orvale#2026|eyJ|vendor-session-/
    assert.doesNotMatch(JSON.stringify([told, sandbox.reports()]), secrets)
  })
})
