import { readFile, writeFile } from 'node:fs/promises'
import { runExpo } from './buildApp.ts'

/** Bundles a page of its own, beside the app, into `dist/<name>`. */
export async function bundlePage(name: string, entry: string) {
  const folder = `dist/${name}`
  const options = {
    platform: 'web',
    dev: 'false',
    'entry-file': entry,
    'bundle-output': `${folder}/page.js`,
    'assets-dest': folder,
  }
  await runExpo([
    'export:embed',
    ...Object.entries(options).flatMap(([option, value]) => [`--${option}`, value]),
  ])

  const page = await readFile('public/index.html', 'utf8')
  await writeFile(
    `${folder}/index.html`,
    page
      .replace('%LANG_ISO_CODE%', 'en')
      .replace('%WEB_TITLE%', name)
      .replace('</body>', '<script src="/page.js"></script></body>'),
  )
  return folder
}
