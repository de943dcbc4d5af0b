import { File, Paths } from 'expo-file-system'

export type Files = {
  documentsDir: () => string
  downloadsDir: () => string
  /** Rejects, and leaves no file behind, unless the whole file has come. */
  download: (url: string, target: string) => Promise<{ status: number }>
  /** Shows the file in whatever the system has for its type. */
  open: (target: string, mime?: string) => Promise<void>
}

const folder = () => Paths.document.uri.replace(/\/$/, '')

/** The name is a plain text, the folder an address. */
function fileAt(target: string) {
  const end = target.lastIndexOf('/')
  return new File(target.slice(0, end), target.slice(end + 1))
}

export const files: Files = {
  documentsDir: folder,
  // Only the system's file picker may write to the folder that all apps share.
  downloadsDir: folder,

  async download(url, target) {
    const file = fileAt(target)
    const [, inline] = /^data:[^,]*;base64,(.*)/s.exec(url) ?? []
    try {
      if (inline === undefined) await File.downloadFileAsync(url, file, { idempotent: true })
      else await file.write(inline, { encoding: 'base64' })
    } catch (error) {
      if (file.exists) file.delete()
      throw error
    }
    return { status: 200 }
  },

  async open(target, mime) {
    const mimeType = mime?.match(/^[\w-]+\/[\w.+-]+$/)?.[0]
    await fileAt(target).preview({ mimeType })
  },
}
