import assert from 'node:assert/strict'
import { after, before, beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { startSandbox, type Sandbox } from '../sandbox/server.ts'
import { closeBrowser, openPage } from './browser.ts'

let sandbox: Sandbox

before(async () => {
  sandbox = await startSandbox()
})
beforeEach(() => sandbox.reset())
after(async () => {
  await closeBrowser()
  await sandbox.stop()
})

const tabs = ['Home Tab', 'Buy Tab', 'Earn Tab', 'Rewards Tab', 'Sign In Tab']

const tab = (page: Page, name: string) => page.getByRole('tab', { name })

async function seeTabs(page: Page) {
  // Two silent fetches may hold the app for 6 seconds each.
  await tab(page, 'Home Tab').waitFor({ timeout: 20_000 })
  for (const name of tabs) assert.ok(await tab(page, name).isVisible(), name)
  assert.equal(await page.locator('#splash').count(), 0)
}

test('the app opens on its five tabs, changes between them and opens again after a reload', async () => {
  const page = await openPage(sandbox.address)
  await seeTabs(page)
  await page.getByText('Home Screen').last().waitFor()

  await tab(page, 'Earn Tab').click()
  await page.getByText('Earn Screen').last().waitFor()
  await tab(page, 'Buy Tab').click()
  await page.getByText('Game Listing Screen').last().waitFor()

  await page.reload()
  await seeTabs(page)
  await page.context().close()
})

test('the side menu opens a page', async () => {
  const page = await openPage(sandbox.address)
  await seeTabs(page)
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByText('Retailers').click()
  await page.getByText('Retailers Map').waitFor()
  await page.context().close()
})

for (const [state, fault] of [
  ['answers 500', { status: 500 }],
  ['cuts the connection', { cut: true }],
  ['stays silent', { delayMs: 60_000 }],
] as const) {
  test(`the app opens although the remote configuration ${state}`, async () => {
    sandbox.fail({ path: 'remote-config', ...fault })
    const page = await openPage(sandbox.address)
    await page.locator('#splash').waitFor()
    await seeTabs(page)
    await page.context().close()
  })
}
