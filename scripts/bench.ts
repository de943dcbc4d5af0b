import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { startSandbox } from '../sandbox/server.ts'
import { closeBrowser, openPage } from '../tests/browser.ts'
import { buildApp, distFolder } from './buildApp.ts'
import { bundlePage } from './bundlePage.ts'
import { startGallery } from './gallery.ts'

const warmUps = 3
const rounds = 25
const news = 'first tab at '

await buildApp('web')
const empty = await measureStart(await bundlePage('empty', 'scripts/EmptyApp.tsx'))
const navigators = await measureStart(await bundlePage('navigators', 'scripts/EmptyNavigators.tsx'))
const app = await measureStart(`${distFolder}/web`)
const longestFrame = await measureScrolling()
await closeBrowser()

console.log(
  `browser bundle, compressed   ${Math.round(compressedSize(`${distFolder}/web`) / 1000)} KB`,
)
console.log(`from address to first tab    ${app} ms`)
console.log(`  its navigators alone       ${navigators} ms`)
console.log(`  an empty app               ${empty} ms`)
console.log(`longest frame, 1,000 cards   ${longestFrame} ms (smooth up to 50)`)
process.exit()

/** The middle of several starts in a browser that has seen the page before. */
async function measureStart(appFolder: string) {
  const sandbox = await startSandbox({ appFolder })
  const page = await openPage(sandbox.address)
  await page.addInitScript(tellFirstTab, news)
  const times: number[] = []
  for (let round = -warmUps; round < rounds; round++) {
    await page.goto('about:blank')
    const start = performance.timeOrigin + performance.now()
    const [message] = await Promise.all([
      page.waitForEvent('console', (one) => one.text().startsWith(news)),
      page.goto(sandbox.address),
    ])
    if (round >= 0) times.push(Math.round(Number(message.text().slice(news.length)) - start))
  }
  await page.context().close()
  await sandbox.stop()
  return times.toSorted((a, b) => a - b)[Math.floor(rounds / 2)]
}

/** Runs in the page: looking for the tab from outside would keep the page busy for some 40 ms. */
function tellFirstTab(news: string) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[role=tab]')) return
    observer.disconnect()
    console.info(news + (performance.timeOrigin + performance.now()))
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** The longest wait for a frame while the gallery's long list of cards scrolls by. */
async function measureScrolling() {
  const gallery = await startGallery()
  const page = await openPage(`${gallery.address}/#cardKit`)
  const list = page.getByTestId('long list')
  await list.scrollIntoViewIfNeeded()
  await page.waitForLoadState('networkidle')

  const longest = await list.evaluate(async (element) => {
    const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve))
    let [last, wait] = [await nextFrame(), 0]
    for (let frame = 0; frame < 600; frame++) {
      element.scrollTop += 100
      const now = await nextFrame()
      wait = Math.max(wait, now - last)
      last = now
    }
    return wait
  })
  await page.context().close()
  await gallery.stop()
  return Math.round(longest)
}

function compressedSize(folder: string): number {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.js'))
    .reduce((sum, name) => sum + gzipSync(readFileSync(join(folder, name))).length, 0)
}
