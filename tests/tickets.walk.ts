import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { enterTicket } from './enterTicket.ts'
import { withSandbox } from './withSandbox.ts'

declare const vendorSdk: { calls: unknown[] }

const sandbox = withSandbox()

describe('the points of a ticket and of its small game are added to the balance', () => {
  for (const [how, hasSdk, device] of [
    ["with the vendor's SDK", true],
    ["without the vendor's SDK", false],
    ['without the Navigation API', true, { lacksNavigation: true }],
  ] as const) {
    test(how, async () => {
      sandbox.setRemoteConfig({ USE_NEO_NATIVE_SDK_ANDROID: hasSdk })
      const page = await enterTicket(sandbox.url, '412000123011', device)
      const game = page.frameLocator('iframe')
      await game.getByRole('button', { name: 'Scratch everything' }).click()
      await game.getByRole('button', { name: 'Done' }).click()

      const summary = page.getByRole('dialog', { name: 'Emerald Acres Reveal' })
      await summary.getByText('You will receive 50 points').waitFor()
      await page.getByRole('button', { name: 'OK', exact: true }).click()
      // The player had 2,450 points before.
      await page.waitForFunction(
        () => appStore.store.getState().loyalty.userPoints?.redeemablePoints === 2500,
      )
      assert.equal(await page.evaluate(() => vendorSdk.calls.length > 0), hasSdk)
    })
  }
})
