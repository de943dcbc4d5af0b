import { test } from 'node:test'
import { openPage } from './browser.ts'
import { walkTabs } from './tabs.ts'
import { withSandbox } from './withSandbox.ts'

const sandbox = withSandbox()

for (const [state, fault] of [
  ['the remote configuration answers 500', { path: 'remote-config', status: 500 }],
  ['the remote configuration cuts the connection', { path: 'remote-config', cut: true }],
  ['the remote configuration stays silent', { path: 'remote-config', delayMs: 60_000 }],
  ['no gateway can be reached', { path: 'gateway', cut: true }],
] as const) {
  test(`the app opens although ${state}`, async () => {
    sandbox.fail(fault)
    const page = await openPage(sandbox.address)
    if ('delayMs' in fault) await page.locator('#splash').waitFor()
    await walkTabs(page)
  })
}
