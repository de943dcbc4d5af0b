import type { IncomingMessage } from 'node:http'
import type { SandboxRequest } from './http.ts'

export async function readRequest(message: IncomingMessage): Promise<SandboxRequest> {
  const chunks: Buffer[] = []
  for await (const chunk of message) chunks.push(chunk as Buffer)
  const rawBody = Buffer.concat(chunks)
  const { method = 'GET', url = '/' } = message
  const { pathname, searchParams } = new URL(url, 'http://localhost')

  return {
    method,
    url,
    path: pathname,
    params: {},
    query: searchParams,
    headers: message.headers,
    cookies: readCookies(message.headers.cookie),
    body: readBody(rawBody, message.headers['content-type']),
    rawBody,
  }
}

function readBody(rawBody: Buffer, contentType = '') {
  const text = rawBody.toString()
  if (!text || !contentType.includes('json')) return text
  try {
    return JSON.parse(text) as unknown
  } catch {
    return text
  }
}

function readCookies(header = ''): Record<string, string> {
  const pairs = header.split(';').map((pair) => pair.trim().split('='))
  return Object.fromEntries(
    pairs.filter(([name]) => name).map(([name, ...value]) => [name, value.join('=')]),
  )
}
