import { File, Paths } from 'expo-file-system'

const getFile = (name: string) => new File(Paths.document, `${name}.txt`)

/** Keeps strings across restarts. They must not contain secrets. */
export const plainStore = {
  read(name: string): string | null {
    const file = getFile(name)
    return file.exists ? file.textSync() : null
  },
  write(name: string, text: string) {
    getFile(name).writeSync(text)
  },
}
