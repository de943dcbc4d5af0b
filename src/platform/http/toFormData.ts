import type { FormBody } from './FormBody'

/** Phones read a form's files from their URIs by themselves. */
export async function toFormData({ parts }: FormBody): Promise<FormData> {
  const form = new FormData()
  for (const [name, value] of parts) form.append(name, value as Blob | string)
  return form
}
