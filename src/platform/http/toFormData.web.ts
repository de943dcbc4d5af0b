import axios from 'axios'

export const toFormData: (typeof import('./toFormData'))['toFormData'] = async ({ parts }) => {
  const form = new FormData()
  for (const [name, value] of parts) {
    if (typeof value === 'object') form.append(name, await readFile(value), value.name)
    else form.append(name, String(value))
  }
  return form
}

async function readFile({ uri, type }: { uri: string; type: string }) {
  const { data } = await axios.get<Blob>(uri, { responseType: 'blob' })
  return new Blob([data], { type })
}
