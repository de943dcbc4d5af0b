import { globSync } from 'node:fs'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { chromium } from 'playwright-core'
import { buildApp } from './buildApp.ts'
import { findBrowser } from './findBrowser.ts'

/** Runs the browser walks side by side in one browser. The browser build must be there. */
export async function runWalks(): Promise<{ passed: number; failed: number }> {
  const browser = await chromium.launchServer({ executablePath: findBrowser() })
  process.env.BROWSER_ENDPOINT = browser.wsEndpoint()

  const count = { passed: 0, failed: 0 }
  const stream = run({
    files: globSync('tests/**/*.walk.ts'),
    concurrency: 4,
    timeout: 180_000,
    execArgv: ['--test-force-exit'],
  })
  stream.on('test:pass', ({ details }) => {
    if (details.type !== 'suite') count.passed++
  })
  stream.on('test:fail', ({ details }) => {
    if (details.type !== 'suite') count.failed++
  })
  for await (const text of stream.compose(new spec())) process.stdout.write(String(text))

  await browser.close()
  return count
}

if (import.meta.main) {
  await buildApp('web')
  const { failed } = await runWalks()
  process.exitCode = failed ? 1 : 0
}
