import { globSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { basename, dirname } from 'node:path'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { chromium } from 'playwright-core'
import { buildApp, type AppPlatform } from './buildApp.ts'
import { buildVariables } from './clientSettings.ts'
import { findBrowser } from './findBrowser.ts'

export type TestResult = { passed: number; failed: number; skipped?: number }

// The walks know the sandbox's own client, whatever a shell is set to build.
for (const name of buildVariables) delete process.env[name]

// The walks on phones take longest.
const allWalks = [...globSync('tests/phone/*.walk.ts'), ...globSync('tests/*.walk.ts')]

const nameOf = (file: string) => basename(file, '.walk.ts')

/** Runs walks side by side, those of the browser in one browser. Their builds must be there. */
export async function runWalks(files = allWalks): Promise<TestResult> {
  const browser = await chromium.launchServer(await findBrowser())
  process.env.BROWSER_ENDPOINT = browser.wsEndpoint()

  let result: TestResult = { passed: 0, failed: 1 }
  const stream = run({
    files,
    concurrency: Math.min(4, availableParallelism()),
    // Ends a walk that hangs.
    timeout: 1_800_000,
    execArgv: ['--test-force-exit'],
  })
  stream.on('test:summary', ({ file, success, counts }) => {
    if (file !== undefined) return // A summary that names a file is of that file alone.
    const skipped = counts.skipped + counts.todo
    const failed = counts.tests - counts.passed - skipped
    // What fails after the last test is in no count.
    result = { passed: counts.passed, failed: Math.max(failed, Number(!success)), skipped }
  })
  for await (const text of stream.compose(new spec())) process.stdout.write(String(text))

  await browser.close()
  return result
}

/** The walks of these names, or all. */
function findWalks(names: string[]) {
  const unknown = names.filter((name) => !allWalks.some((file) => nameOf(file) === name))
  if (unknown.length) {
    const known = allWalks.map(nameOf).sort().join(', ')
    console.error(`There is no walk "${unknown.join('", "')}", but ${known}.`)
    process.exit(1)
  }
  return names.length ? allWalks.filter((file) => names.includes(nameOf(file))) : allWalks
}

/** The build that a walk plays on. */
const platformOf = (file: string) =>
  dirname(file) === 'tests' ? 'web' : (nameOf(file) as AppPlatform)

if (import.meta.main) {
  const files = findWalks(process.argv.slice(2).map(nameOf))
  for (const platform of new Set(files.map(platformOf))) await buildApp(platform)
  const { failed } = await runWalks(files)
  process.exitCode = failed ? 1 : 0
}
