import { chromium, type Browser, type Page } from 'playwright-core'
import { findBrowser } from '../scripts/findBrowser.ts'

let browser: Promise<Browser> | undefined

/** All walks share one browser; a walk that runs alone starts its own. */
function connect() {
  const { BROWSER_ENDPOINT } = process.env
  return BROWSER_ENDPOINT
    ? chromium.connect(BROWSER_ENDPOINT)
    : chromium.launch({ executablePath: findBrowser() })
}

/** A page of a phone's size, with cookies and storage of its own. */
export async function openPage(address: string): Promise<Page> {
  browser ??= connect()
  const context = await (await browser).newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  await page.goto(address)
  return page
}

const pageCover = 'div:has(> iframe[title=Page]) + div [role=progressbar] >> visible=true'

/** From now on, whatever the walk does waits until the app has uncovered the web page in view. */
export const waitForWebPages = (page: Page) =>
  page.addLocatorHandler(page.locator(pageCover).first(), async () => {})

export async function closePages() {
  for (const context of (await browser)?.contexts() ?? []) await context.close()
}

export async function closeBrowser() {
  await (await browser)?.close()
  browser = undefined
}
