import { Reply } from './http.ts'

/** Creates a refusal with a title, which the app shows. */
export const refuse = (status: number, title: string) => new Reply(status, { status, title })

export const notFound = refuse(404, 'Not Found')
