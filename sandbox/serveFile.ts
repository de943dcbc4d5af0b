import { readFile } from 'node:fs/promises'
import { extname, join, normalize } from 'node:path'
import { Reply, type Handler } from './http.ts'

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
}

/** A name to which the bundler added a hash of the content, and perhaps a screen density. */
const hashedName = /[.-][\da-f]{32}(@\dx)?\./

/** Serves a file from the first folder that has it. Returns nothing for an unknown file type. */
export async function serveFile(folders: string[], path: string): Promise<Reply | undefined> {
  const contentType = contentTypes[extname(path)]
  if (!contentType) return undefined

  const name = normalize(decodeURIComponent(path))
  const caching = hashedName.test(name) ? 'max-age=31536000, immutable' : 'no-cache'
  const headers = { 'content-type': contentType, 'cache-control': caching }
  for (const folder of folders) {
    const content = await readFile(join(folder, name)).catch(() => undefined)
    if (content) return new Reply(200, content, headers)
  }
  return new Reply(404, `There is no ${path} here.`)
}

/** Serves the styles and scripts of the lottery's and the vendor's pages. */
export const servePageFile: Handler = ({ path }) =>
  serveFile(['sandbox/pages', 'public/Web.bundle'], path)
