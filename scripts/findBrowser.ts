import { execFileSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome']

/** The path of a Chromium; as root, Debian's package is installed where there is none. */
export function findBrowser(): string {
  const found = lookUp()
  if (found) return found

  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium for the browser tests.')
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' })
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
    const installed = lookUp()
    if (installed) return installed
  }
  throw new Error(
    'The browser tests need Chromium: install it so that "chromium" is on the path, or name its file in CHROMIUM.',
  )
}

const lookUp = () => process.env.CHROMIUM ?? names.map(onPath).find(Boolean)

function onPath(name: string): string | undefined {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder: string) => join(folder, name))
    .find(isExecutable)
}

function isExecutable(file: string) {
  try {
    accessSync(file, constants.X_OK)
    return true
  } catch {
    return false
  }
}
