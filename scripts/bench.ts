import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { startSandbox } from '../sandbox/server.ts'
import { closeBrowser, openPage } from '../tests/browser.ts'
import { buildApp, distFolder } from './buildApp.ts'
import { bundlePage } from './bundlePage.ts'

const warmUps = 3
const rounds = 9

await buildApp('web')
const empty = await measureStart(await bundlePage('empty', 'scripts/EmptyApp.tsx'))
const app = await measureStart(`${distFolder}/web`)
await closeBrowser()

console.log(
  `browser bundle, compressed   ${Math.round(compressedSize(`${distFolder}/web`) / 1000)} KB`,
)
console.log(`from address to first tab    ${app} ms`)
console.log(`the same for an empty app    ${empty} ms`)
process.exit()

/** The middle of several starts in a browser that has seen the page before. */
async function measureStart(appFolder: string) {
  const sandbox = await startSandbox({ appFolder })
  const page = await openPage(sandbox.address)
  const times: number[] = []
  for (let round = -warmUps; round < rounds; round++) {
    await page.goto('about:blank')
    const start = performance.now()
    await page.goto(sandbox.address)
    await page.getByRole('tab').first().waitFor()
    if (round >= 0) times.push(Math.round(performance.now() - start))
  }
  await page.context().close()
  await sandbox.stop()
  return times.toSorted((a, b) => a - b)[Math.floor(rounds / 2)]
}

function compressedSize(folder: string): number {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.js'))
    .reduce((sum, name) => sum + gzipSync(readFileSync(join(folder, name))).length, 0)
}
