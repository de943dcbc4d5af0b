import assert from 'node:assert/strict'
import { after, before, beforeEach, describe, test } from 'node:test'
import type { FrameLocator, Page } from 'playwright-core'
import { kenoDrawing, latestDrawing } from '../sandbox/data/keno.ts'
import { startSandbox, type Sandbox } from '../sandbox/server.ts'
import { bundlePage } from '../scripts/bundlePage.ts'
import type { GamesPage } from '../src/testing/gamesPage.tsx'
import { closeBrowser, openPage } from './browser.ts'

declare const gamesPage: GamesPage
declare const completed: boolean[]

describe('small games in a browser', () => {
  let sandbox: Sandbox
  let page: Page
  let game: FrameLocator

  before(async () => {
    const appFolder = await bundlePage('games', 'src/testing/gamesPage.tsx')
    sandbox = await startSandbox({ appFolder })
  })
  after(async () => {
    await closeBrowser()
    await sandbox.stop()
  })
  beforeEach(() => sandbox.reset())

  async function openApp(query = '') {
    page = await openPage(`${sandbox.address}${query}`)
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await page.getByRole('tab', { name: 'Home Tab' }).waitFor()
    game = page.frameLocator('iframe')
  }
  const press = (name: string) => game.getByRole('button', { name }).click()

  for (const [vendor, path, presses] of [
    ['KVT', 'scratch', ['Scratch everything', 'Done']],
    ['SGI', 'sgi', ['Start', 'Scratch everything', 'Back to my ticket']],
  ] as const) {
    test(`a digital-reveal game of ${vendor} is played to its end`, async () => {
      await openApp()
      await page.evaluate(
        (params) => {
          Object.assign(globalThis, { completed: [] })
          const onGameCompleted = (isCompleted: boolean) => void completed.push(isCompleted)
          gamesPage.navigate('DigitalRevealGameWebviewScreen', { ...params, onGameCompleted })
        },
        { vendor, gameUrl: `${sandbox.origins.games}/${path}/index.html`, entries: 6 },
      )
      for (const name of presses) await press(name)

      await page.getByText('Home Screen').waitFor()
      assert.deepEqual(await page.evaluate(() => completed), [true])
    })
  }

  for (const system of ['android', 'ios']) {
    test(`the wheel turns on ${system}, and the activity learns of it`, async () => {
      await openApp(`?os=${system}`)
      await page.evaluate((gameUrl) => {
        gamesPage.navigate('InteractiveGameScreen')
        const params = { gameNumber: '9001', gameUrl, gamePoints: 50, gameType: 'fun' }
        gamesPage.navigate('InteractiveWebviewGameScreen', params)
      }, `${sandbox.origins.games}/wheel/index.html`)
      await press('Spin')
      await game.getByText('You won 50 points!').waitFor()
      await press('Done')

      await page.getByText('Interactive Game Screen').waitFor()
      const activity = await page.evaluate(() => gamesPage.getCurrentRoute()?.params)
      assert.deepEqual(activity, { gameCompleted: true })
      await page.keyboard.press('Escape')
      await page.getByText('Home Screen').waitFor()
    })
  }

  test('a keno drawing turns from open to drawn', async () => {
    const latest = latestDrawing()
    /** The back end knows both drawings, and when the second one is due. */
    const answer = (isDrawn: boolean) => {
      const next = kenoDrawing(latest + 1, Date.now() + (isDrawn ? 60_000 : 0))
      next.jackpotResult.drawDate = new Date(Date.now() + 1000).toISOString()
      sandbox.clearFaults()
      sandbox.fail({ path: `/jackpot/4/${latest + 1}`, body: next })
      sandbox.fail({ path: '/jackpot/4', body: kenoDrawing(latest) })
    }
    answer(false)
    sandbox.setRemoteConfig({ KENO_POLLING_INTERVAL: 200, KENO_TIMOUT_BUFFER: 0 })
    await openApp()
    await page.evaluate(() => gamesPage.navigate('KenoDrawings'))

    await game.getByRole('heading', { name: `Keno drawing ${latest}` }).waitFor()
    await press('Next drawing')
    await game.getByText('Will be drawn at').waitFor()
    assert.ok(await page.getByRole('button', { name: 'Hot & Cold Numbers' }).isDisabled())

    answer(true)
    await press('Watch the drawing')
    await game.getByText('Drawn at').waitFor()
    await page.getByRole('button', { name: 'Hot & Cold Numbers' }).click()
    await page.getByText('Based on the last 100 draws').waitFor()
    await page.mouse.click(5, 5)
    await page.getByText('Based on the last 100 draws').waitFor({ state: 'hidden' })
  })
})
