import { chromium, type Browser, type Page } from 'playwright-core'

let browser: Promise<Browser> | undefined

/** All walks share one browser; each gets a page, and cookies, of its own. */
export async function openPage(address: string): Promise<Page> {
  browser ??= chromium.launch({ executablePath: process.env.CHROMIUM })
  const context = await (await browser).newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  await page.goto(address)
  return page
}

export async function closeBrowser() {
  await (await browser)?.close()
  browser = undefined
}
