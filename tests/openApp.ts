import { openPage, type Device } from './browser.ts'
import { tab } from './elements.ts'

export async function openApp(url: string, device?: Device) {
  const page = await openPage(url, device)
  await tab(page, 'Home Tab').waitFor()
  return page
}
