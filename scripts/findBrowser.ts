import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome']

/** The path of a Chromium; as root, Debian's package is installed where there is none. */
export function findBrowser(): string {
  const found = lookUp() || install()
  if (found) return found

  console.error(
    'The browser tests need Chromium: install it so that "chromium" is on the path, or name its file in CHROMIUM.',
  )
  process.exit(1)
}

const lookUp = () => process.env.CHROMIUM || names.map(onPath).find(Boolean)

function install() {
  if (process.getuid?.() !== 0 || !onPath('apt-get')) return undefined

  console.log('Installing Chromium for the browser tests.')
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore', env })
  spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'ignore', env })
  return lookUp()
}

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
