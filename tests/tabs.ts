import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

const tabs = ['Home Tab', 'Buy Tab', 'Earn Tab', 'Rewards Tab', 'Sign In Tab']

export const tab = (page: Page, name: string) => page.getByRole('tab', { name })

/** The header of the page in view. */
export const header = (page: Page, title: string) =>
  page.getByRole('heading', { name: title, level: 1, exact: true })

export async function seeTabs(page: Page) {
  // Two silent fetches may hold the app for 6 seconds each.
  await tab(page, 'Home Tab').waitFor({ timeout: 20_000 })
  for (const name of tabs) assert.ok(await tab(page, name).isVisible(), name)
  assert.equal(await page.locator('#splash').count(), 0)
}

/** Changes between the tabs and opens the app anew. */
export async function walkTabs(page: Page) {
  await seeTabs(page)
  await header(page, 'Welcome').waitFor()

  await tab(page, 'Rewards Tab').click()
  await header(page, 'Rewards').waitFor()
  await tab(page, 'Buy Tab').click()
  await header(page, 'Games').waitFor()

  await page.reload()
  await seeTabs(page)
}
