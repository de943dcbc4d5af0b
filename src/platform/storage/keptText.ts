import { File, Paths } from 'expo-file-system'

const fileOf = (name: string) => new File(Paths.document, `${name}.txt`)

/** Texts that outlive the app's process and hold no secrets. */
export const keptText = {
  read(name: string): string | null {
    const file = fileOf(name)
    return file.exists ? file.textSync() : null
  },
  write(name: string, text: string) {
    fileOf(name).writeSync(text)
  },
}
