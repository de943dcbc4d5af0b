import type { Page } from 'playwright-core'
import { tab } from './tabs.ts'

/** Opens the app's own sign-in. */
export async function openSignIn(page: Page) {
  await tab(page, 'Sign In Tab').click()
  await field(page, 'Username').waitFor()
}

export const field = (page: Page, name: 'Username' | 'Password') =>
  page.getByRole('textbox', { name })

/** Fills in the form and sends it; the user names are the sandbox's. */
export async function sendForm(page: Page, username: string, password = 'Orvale#2026') {
  await field(page, 'Username').fill(username)
  await field(page, 'Password').fill(password)
  await page.getByRole('button', { name: 'SIGN IN', exact: true }).click()
}

/** Signs a player in, who then sees the home screen. */
export async function signIn(page: Page, username = 'player') {
  await openSignIn(page)
  await sendForm(page, username)
  await tab(page, 'Profile Tab').waitFor()
}
