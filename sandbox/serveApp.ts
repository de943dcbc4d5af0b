import { readFile } from 'node:fs/promises'
import { extname, join, normalize } from 'node:path'
import { Reply } from './http.ts'

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
}

/** The bundler names such a file after its content. */
const hasHash = /[.-][\da-f]{32}\./

/** A file of the browser build; any other path gets the page, with the settings written into it. */
export async function serveApp(folder: string, path: string, settings: Record<string, string>) {
  const type = types[extname(path)]
  const isFile = type !== undefined && extname(path) !== '.html'
  try {
    const name = isFile ? normalize(decodeURIComponent(path)) : 'index.html'
    const content = await readFile(join(folder, name))
    if (isFile) {
      const caching = hasHash.test(name) ? 'max-age=31536000, immutable' : 'no-cache'
      return new Reply(200, content, { 'content-type': type, 'cache-control': caching })
    }

    const script = `<script>globalThis.__BUILD_SETTINGS__=${JSON.stringify(settings)}</script>`
    return new Reply(200, content.toString().replace('<head>', `<head>${script}`), {
      'content-type': types['.html'] ?? '',
    })
  } catch {
    return new Reply(404, `There is no ${path} here.`)
  }
}
