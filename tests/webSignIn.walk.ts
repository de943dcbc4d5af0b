import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import {
  goToReward,
  inPage,
  openApp,
  readState,
  registerAtVendor,
  sees,
  takeBonus,
  waitForAccount,
} from './signIn.ts'
import { header, tab } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

declare const ReactNativeWebView: { postMessage: (text: string) => void }

const sandbox = withSandbox()

const features = 'DRAW_GAMES,EINSTANT_GAMES,QUICK_LINKS'

async function openWith(more = 'NEO_WEB_API') {
  sandbox.settings.FEATURES = `${features},${more}`
  return openApp(sandbox.address)
}

/** Signs in on the page of the lottery's site. */
async function signIn(page: Page, username: string) {
  await tab(page, 'Sign In Tab').click()
  await inPage(page).getByLabel('User name').fill(username)
  await inPage(page).getByLabel('Password').fill('Orvale#2026')
  await inPage(page).getByRole('button', { name: 'Sign in' }).click()
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

describe("the sign-in on the lottery's own page", () => {
  for (const [way, flags] of [
    ["the vendor's web API", 'NEO_WEB_API'],
    ["the vendor's page", ''],
  ] as const) {
    test(`leads on by way of ${way}, and never back`, async () => {
      const page = await openWith(flags)
      await goToReward(page)
      await signIn(page, 'player')
      await takeBonus(page)
      await header(page, 'Redeem Reward').waitFor()

      await page.getByRole('button', { name: 'Back button' }).first().click()
      await header(page, 'Rewards').waitFor()
      await page.reload()
      await tab(page, 'Profile Tab').waitFor()
    })

    test(`registers a new player by way of ${way}`, async () => {
      const page = await openWith(flags)
      await signIn(page, 'newcomer')
      await registerAtVendor(page)
      await tab(page, 'Profile Tab').waitFor()
    })
  }

  test('a new player registers at the site and at the vendor', async () => {
    const page = await openWith('NEO_WEB_API,NEO_SSO_LOGIN')
    await tab(page, 'Sign In Tab').click()
    await page.getByRole('button', { name: 'CREATE YOUR ACCOUNT' }).click()
    for (const [label, text] of [
      ['First name', 'Nina'],
      ['Last name', 'New'],
      ['User name', 'nina01'],
      ['Password', 'Secret#1'],
    ] as const) {
      await inPage(page).getByLabel(label).fill(text)
    }
    await inPage(page).getByRole('button', { name: 'Create my account' }).click()
    await registerAtVendor(page)
    await tab(page, 'Profile Tab').waitFor()
    await waitForAccount(page)
    assert.match(await readState(page), /"firstName":"Nina"/)
  })

  test('whom the vendor refuses hears why, and is signed out', async () => {
    const page = await openWith()
    await signIn(page, 'suspended')
    await sees(page, 'Your account is suspended.')
    await press(page, 'Ok')
    await tab(page, 'Sign In Tab').waitFor()
    assert.doesNotMatch(await readState(page), /"lottery":\{/)
  })

  test('without the loyalty platform a player sees signed out what he came for', async () => {
    const page = await openWith()
    await goToReward(page)
    sandbox.fail({ path: '/auth-gateway/auth/login', status: 500 })
    await signIn(page, 'player')
    await press(page, 'Retry')
    await header(page, 'Redeem Reward').waitFor()
    assert.doesNotMatch(await readState(page), /vendor-session|"lottery":\{/)
  })

  test('a page of somebody else signs nobody in', async () => {
    const page = await openWith()
    await tab(page, 'Sign In Tab').click()
    await inPage(page).getByLabel('User name').waitFor()
    const frame = page.frames()[1]!
    await frame.goto(`${sandbox.origins.games}/offers/SignIn`)
    await frame.evaluate(() => {
      const data = JSON.stringify({ veskSessionToken: 'of another player' })
      const call = { type: 'mvmaFunctionInvocation', name: 'loginRegister', data }
      ReactNativeWebView.postMessage(JSON.stringify(call))
    })
    while (!JSON.stringify(sandbox.reports().crashes).includes('does not trust')) {
      await page.waitForTimeout(50)
    }
    assert.doesNotMatch(await readState(page), /of another player/)
    assert.ok(!sandbox.requests().some(({ path }) => path === '/Login'))
  })
})
