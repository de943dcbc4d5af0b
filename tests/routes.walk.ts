import assert from 'node:assert/strict'
import { after, before, describe, test } from 'node:test'
import { startSandbox, type Sandbox } from '../sandbox/server.ts'
import { bundlePage } from '../scripts/bundlePage.ts'
import type { RoutesPage } from '../src/testing/routesPage.tsx'
import { closeBrowser, openPage } from './browser.ts'
import { featuredRoutes, plainRoutes } from './expectedRoutes.ts'

declare const routesPage: RoutesPage

describe('the navigators in a browser', () => {
  let sandbox: Sandbox

  before(async () => {
    const appFolder = await bundlePage('routes', 'src/testing/routesPage.tsx')
    sandbox = await startSandbox({ appFolder })
  })
  after(async () => {
    await closeBrowser()
    await sandbox.stop()
  })

  for (const [features, routes] of [
    ['', plainRoutes],
    ['DRAW_GAMES,EINSTANT_GAMES,EINSTANT_MENU,NEO_SSO_LOGIN', featuredRoutes],
  ] as const) {
    test(`every route has the right header with ${features || 'no features'}`, async () => {
      sandbox.settings.FEATURES = features
      const page = await openPage(sandbox.url)
      await page.getByRole('tab', { name: 'Home Tab' }).waitFor()
      const errors: string[] = []
      page.on('pageerror', (error) => errors.push(error.message))
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text())
      })

      const headers = await page.evaluate((expected) => routesPage.readHeaders(expected), routes)
      assert.deepEqual(headers, routes)
      assert.deepEqual(errors, [])
    })
  }

  test('a header slides out with its page if the next page has a header of its own', async () => {
    const page = await openPage(sandbox.url)
    await page.getByRole('tab', { name: 'Home Tab' }).waitFor()
    const openPath = (...path: string[]) =>
      page.evaluate((route) => routesPage.openRoute(route), path)
    await openPath('Drawer', 'Home', 'PollScreen')
    const pollHeader = page.getByTestId('customHeader, view').filter({ hasText: 'Poll' })
    const headerElement = await pollHeader.elementHandle()
    await openPath('Drawer', 'Home', 'Brantle', 'BrantleWebViewScreen')
    await page.waitForFunction(
      (element) => element!.getBoundingClientRect().right <= 0,
      headerElement,
    )
  })
})
