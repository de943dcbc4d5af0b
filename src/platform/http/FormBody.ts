/** A file on the device, or in the browser the address of one ("blob:", "data:"). */
export type FilePart = { uri: string; type: string; name: string }

export type FormValue = string | number | FilePart

/** A multipart form, the same for phone and browser. */
export class FormBody {
  readonly parts: [name: string, value: FormValue][] = []

  append(name: string, value: FormValue) {
    this.parts.push([name, value])
  }
}
