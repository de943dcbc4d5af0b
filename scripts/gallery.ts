import { readFile, writeFile } from 'node:fs/promises'
import { startSandbox } from '../sandbox/server.ts'
import { runExpo } from './buildApp.ts'

const appFolder = 'dist/gallery'

/** Bundles the page that shows every component, and serves it on a free port of this machine. */
export async function startGallery() {
  const options = {
    platform: 'web',
    dev: 'false',
    'entry-file': 'src/ui/gallery/index.tsx',
    'bundle-output': `${appFolder}/gallery.js`,
    'assets-dest': appFolder,
  }
  await runExpo([
    'export:embed',
    ...Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]),
  ])

  const page = await readFile('public/index.html', 'utf8')
  await writeFile(
    `${appFolder}/index.html`,
    page
      .replace('%LANG_ISO_CODE%', 'en')
      .replace('%WEB_TITLE%', 'Components')
      .replace('</body>', '<script src="/gallery.js"></script></body>'),
  )
  return startSandbox({ appFolder })
}

if (import.meta.main) {
  const { address, stop } = await startGallery()
  console.log(`${address}\nCtrl-C ends it.`)
  process.once('SIGINT', () => void stop().then(() => process.exit(0)))
}
