import { spawn } from 'node:child_process'
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { buildApp, type AppPlatform } from './buildApp.ts'
import { runChecks } from './check.ts'
import { findBrowser } from './findBrowser.ts'
import { runWalks } from './runWalks.ts'

type Result = { passed: number; failed: number }

// Installed first where it is missing, so that a machine without one is told at once.
findBrowser()

// Checks and browser build first: they tell soonest what is wrong.
const results: Result[] = [
  ...(await Promise.all([runChecks(), bundle('web')])),
  ...(await Promise.all([runJest(), bundlePhones()])).flat(),
  await runWalks(),
]

const passed = results.reduce((sum, result) => sum + result.passed, 0)
const failed = results.reduce((sum, result) => sum + result.failed, 0)
console.log(`\n${passed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)

/** One after the other: each keeps the whole machine busy. */
async function bundlePhones() {
  return [await bundle('android'), await bundle('ios')]
}

async function bundle(platform: AppPlatform): Promise<Result> {
  try {
    await buildApp(platform)
    console.log(`ok      bundle for ${platform}`)
    return { passed: 1, failed: 0 }
  } catch (error) {
    console.log(`FAILED  bundle for ${platform}\n${String(error)}`)
    return { passed: 0, failed: 1 }
  }
}

/** Unit and screen tests. A file that can't even start counts as a failure. */
async function runJest(): Promise<Result> {
  const report = '.cache/jest.json'
  mkdirSync('.cache', { recursive: true })
  rmSync(report, { force: true })
  await new Promise((resolve) =>
    spawn('node_modules/.bin/jest', ['--silent', '--json', '--outputFile', report], {
      stdio: ['ignore', 'ignore', 'inherit'],
    }).on('close', resolve),
  )
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(report, 'utf8'),
  ) as Record<string, number>
  return {
    passed: numPassedTests ?? 0,
    failed: (numFailedTests ?? 0) + (numRuntimeErrorTestSuites ?? 0),
  }
}
