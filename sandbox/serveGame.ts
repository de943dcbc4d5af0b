import { serveFile } from './serveFile.ts'

const folders = ['sandbox/pages/games', 'public/Web.bundle']

/** A page for a small game. Any other path leads to one that nobody should trust. */
export async function serveGame(path: string) {
  const file = path.replace(/^\/wheel\//, '/spinTheWheel/src/')
  return (await serveFile(folders, file)) ?? serveFile(folders, '/index.html')
}
