export type Settings = Record<string, string | undefined>

/** Readers for the variables of a client build, all of them texts. */
export function readSettings(settings: Settings) {
  return {
    text: (name: string) => settings[name],
    filledText: (name: string) => settings[name] || undefined,
    flag: (name: string) => settings[name] === 'true',
    /** Not a number when the variable holds no digits: check it before use. */
    whole: (name: string) => parseInt(settings[name] ?? '', 10),
  }
}
