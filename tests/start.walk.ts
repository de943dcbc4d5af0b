import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPage } from './browser.ts'
import { seeTabs, tab, walkTabs } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

const sandbox = withSandbox()

test('the app opens on its five tabs, changes between them and opens again after a reload', async () => {
  await walkTabs(await openPage(sandbox.address))
})

test('the side menu opens a page, and the back key leaves it', async () => {
  const page = await openPage(sandbox.address)
  await seeTabs(page)
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByText('Retailers').click()
  await page.getByText('Retailers Map').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('Home Screen').waitFor()
})

test('the keyboard reaches the menu only while it is open', async () => {
  const page = await openPage(sandbox.address)
  await seeTabs(page)
  const pressed = async (key: string) => {
    await page.keyboard.press(key)
    return page.evaluate(() => document.activeElement?.textContent)
  }
  const menuButton = await pressed('Tab')
  assert.equal(await pressed('Tab'), await tab(page, 'Home Tab').textContent())

  await page.getByRole('button', { name: 'Menu' }).press('Enter')
  await page.getByText('Retailers').waitFor()
  await page.waitForFunction(() => document.activeElement?.textContent?.includes('Retailers'))
  assert.equal(await pressed('Tab'), 'Home')

  await pressed('Escape')
  assert.equal(await pressed('Tab'), menuButton)
})
