import { globSync } from 'node:fs'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { chromium } from 'playwright-core'
import { buildApp } from './buildApp.ts'
import { findBrowser } from './findBrowser.ts'

export type TestResult = { passed: number; failed: number; skipped?: number }

/** Runs the walks side by side, those of the browser in one browser. All builds must be there. */
export async function runWalks(): Promise<TestResult> {
  const browser = await chromium.launchServer({ executablePath: findBrowser() })
  process.env.BROWSER_ENDPOINT = browser.wsEndpoint()

  let result: TestResult = { passed: 0, failed: 1 }
  const stream = run({
    // The walks on phones take longest.
    files: [...globSync('tests/phone/*.walk.ts'), ...globSync('tests/*.walk.ts')],
    concurrency: 4,
    timeout: 180_000,
    execArgv: ['--test-force-exit'],
  })
  stream.on('test:summary', ({ file, success, counts }) => {
    if (file !== undefined) return // This summary is of one file alone.
    const skipped = counts.skipped + counts.todo
    const failed = counts.tests - counts.passed - skipped
    // What fails after the last test is in no count.
    result = { passed: counts.passed, failed: Math.max(failed, Number(!success)), skipped }
  })
  for await (const text of stream.compose(new spec())) process.stdout.write(String(text))

  await browser.close()
  return result
}

if (import.meta.main) {
  for (const platform of ['web', 'android', 'ios'] as const) await buildApp(platform)
  const { failed } = await runWalks()
  process.exitCode = failed ? 1 : 0
}
