import assert from 'node:assert/strict'
import { after, before, describe, test } from 'node:test'
import type { NavigationState, PartialState } from '@react-navigation/native'
import type { Page } from 'playwright-core'
import { startSandbox, type Sandbox } from '../sandbox/server.ts'
import { bundlePage } from '../scripts/bundlePage.ts'
import type { RoutesPage } from '../src/testing/routesPage.tsx'
import { closeBrowser, openPage } from './browser.ts'
import { featuredRoutes, plainRoutes, type Expected } from './expectedRoutes.ts'

declare const routesPage: RoutesPage

describe('every route opens under its own header', () => {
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
    test(features || 'without features', async () => {
      sandbox.settings.FEATURES = features
      const page = await openPage(sandbox.address)
      await page.getByRole('tab', { name: 'Home Tab' }).waitFor()
      const errors: string[] = []
      page.on('pageerror', (error) => errors.push(error.message))
      page.on('console', (message) => {
        const isOfApp = !message.location().url.endsWith('favicon.ico')
        if (message.type() === 'error' && isOfApp) errors.push(message.text())
      })

      assert.deepEqual(await readHeaders(page, routes), routes)
      assert.deepEqual(errors, [])
    })
  }

  test('a header leaves with its page when the next one brings its own', async () => {
    const page = await openPage(sandbox.address)
    await page.getByRole('tab', { name: 'Home Tab' }).waitFor()
    await page.evaluate(openRoute, ['Drawer', 'Home', 'PollScreen'])
    const header = page.getByTestId('customHeader, view').filter({ hasText: 'Poll' })
    const bar = await header.elementHandle()
    await page.evaluate(openRoute, ['Drawer', 'Home', 'Brantle', 'BrantleWebViewScreen'])
    await page.waitForFunction((one) => one!.getBoundingClientRect().right <= 0, bar)
  })
})

/** Opens the routes one after the other, each by its path, and reads the header in view. */
async function readHeaders(page: Page, routes: Expected, path: string[] = []): Promise<Expected> {
  const found: Expected = {}
  for (const [name, expected] of Object.entries(routes)) {
    const way = [...path, name]
    found[name] =
      typeof expected === 'string'
        ? await page.evaluate(openRoute, way)
        : await readHeaders(page, expected, way)
  }
  for (const name of await page.evaluate(routesAt, path)) found[name] ??= 'is not expected'
  return found
}

type State = PartialState<NavigationState>

/** Runs in the page: the names of all routes of the navigator at a path, which is in view. */
function routesAt(path: string[]): string[] {
  let state = routesPage.currentNavigationState() as State | undefined
  for (const name of path) state = state?.routes.findLast((route) => route.name === name)?.state
  return state?.routeNames ?? []
}

/** Runs in the page: opens a route and reads the header from left to right. */
async function openRoute(path: string[]) {
  const [first, ...inner] = path
  const target = inner.reduceRight<object | undefined>(
    (params, screen) => ({ screen, initial: false, params }),
    undefined,
  )
  // Some of the pages in front share their names with pages of the menu.
  if (first === 'Drawer') routesPage.navigate(first, target)
  else routesPage.replaceTopLevel(first!, target)

  const isOpen = () => routesPage.getCurrentRoute()?.name === path.at(-1)
  for (let turn = 0; turn < 2 || (turn < 100 && !isOpen()); turn++) {
    await new Promise((resolve) => setTimeout(resolve))
  }
  if (!isOpen()) return `led to ${routesPage.getCurrentRoute()?.name}`

  const isShown = (element: Element) =>
    element.checkVisibility() && !element.closest('[aria-hidden=true], [inert]')
  const title = [...document.querySelectorAll('h1')].findLast(isShown)
  if (!title) return 'no header'

  const glyphs = routesPage.glyphCodes
  const symbols = new Map<number | undefined, string>([
    [glyphs.menu, '='],
    [glyphs['chevron-left'], '<'],
    [glyphs.close, 'x'],
    [glyphs['qv-cart-line'], 'cart'],
    [glyphs['filter-list'], 'filter'],
  ])
  return [title, ...document.querySelectorAll('button, [role=button], a')]
    .filter((element) => isShown(element) && element.getBoundingClientRect().top < 60)
    .sort((one, other) => one.getBoundingClientRect().left - other.getBoundingClientRect().left)
    .map((element) => {
      const text = element.textContent.trim()
      if (element === title) return text
      // The sort button and the navigator's own way back are pictures.
      return symbols.get(text.codePointAt(0)) ?? (element.tagName === 'A' ? '<' : 'sort')
    })
    .filter(Boolean)
    .join(' ')
}
