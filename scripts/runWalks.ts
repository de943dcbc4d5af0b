import { globSync } from 'node:fs'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'

/** The browser walks, all in this process, so that they share one browser. */
export async function runWalks(browser: string): Promise<{ passed: number; failed: number }> {
  process.env.CHROMIUM = browser
  let passed = 0
  let failed = 0
  const stream = run({ files: globSync('tests/**/*.walk.ts'), isolation: 'none', timeout: 120_000 })
  stream.on('test:pass', () => passed++)
  stream.on('test:fail', () => failed++)
  for await (const line of stream.compose(new spec())) process.stdout.write(String(line))
  return { passed, failed }
}

if (import.meta.main) {
  const { findBrowser } = await import('./findBrowser.ts')
  const { buildApp } = await import('./buildApp.ts')
  await buildApp('web')
  const { failed } = await runWalks(findBrowser())
  process.exit(failed ? 1 : 0)
}
