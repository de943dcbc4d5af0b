import type { FormBody } from './FormBody'

/** The phone's forms read a file from its address themselves. */
export async function toFormData({ parts }: FormBody): Promise<FormData> {
  const form = new FormData()
  for (const [name, value] of parts) form.append(name, value as Blob | string)
  return form
}
