import type { SandboxRequest } from './http.ts'

/** Puts the address of the lottery's site where the data says "{site}". */
export const withAddresses = (body: unknown, { origins }: SandboxRequest) =>
  JSON.parse(JSON.stringify(body).replaceAll('{site}', origins.site)) as unknown
