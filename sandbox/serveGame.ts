import { serveFile } from './serveFile.ts'

const folders = ['sandbox/pages/games', 'public/Web.bundle']

/** Serves the pages of small games. All other paths get a page that the app mustn't trust. */
export async function serveGame(path: string) {
  const file = path.replace(/^\/wheel\//, '/spinTheWheel/src/')
  return (await serveFile(folders, file)) ?? serveFile(folders, '/index.html')
}
