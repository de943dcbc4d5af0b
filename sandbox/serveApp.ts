import { readFile } from 'node:fs/promises'
import { htmlReply, Reply } from './http.ts'
import { serveFile } from './serveFile.ts'

/** A file of the browser build; any other path gets the page, with the settings written into it. */
export async function serveApp(folder: string, path: string, settings: Record<string, string>) {
  // The pages packaged with the app have no part in its bundle.
  const file = path !== '/index.html' && (await serveFile([folder, 'public'], path))
  if (file) return file

  const page = await readFile(`${folder}/index.html`, 'utf8').catch(() => undefined)
  if (!page) return new Reply(404, `There is no ${path} here.`)
  const script = `<script>globalThis.__BUILD_SETTINGS__=${JSON.stringify(settings)}</script>`
  return htmlReply(page.replace('<head>', `<head>${script}`))
}
