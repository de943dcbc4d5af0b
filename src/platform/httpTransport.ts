import axios, { AxiosError, isAxiosError, isCancel } from 'axios'
import type { AxiosRequestConfig, AxiosResponse } from 'axios'
import { FormBody } from './FormBody'
import type { CancelToken, HttpProblem, HttpReply, HttpSend, QueryValues } from './http'
import { settableHeaders } from './settableHeaders'
import { toFormData } from './toFormData'

const timeoutMs = 60_000

/** A failed request, without its address, headers and bodies: they may hold secrets. */
export class HttpError extends Error {
  override name = 'HttpError'
  readonly problem: HttpProblem
  readonly status?: number

  constructor(problem: HttpProblem, message?: string, status?: number) {
    super(message)
    this.problem = problem
    this.status = status
  }
}

export const createTransport = () =>
  axios.create({
    timeout: timeoutMs,
    transitional: { clarifyTimeoutError: true },
    paramsSerializer: { serialize: queryText },
    transformRequest: (body: unknown) => body,
    transformResponse: decode,
    // The clients set this header themselves.
    withXSRFToken: false,
  })

export async function transportOptions(options: HttpSend): Promise<AxiosRequestConfig> {
  const { body, cancelToken, params, responseType, onUploadProgress } = options
  const headers = settableHeaders(options.headers)
  const isForm = body instanceof FormBody
  const isRecord = !isForm && typeof body === 'object' && body !== null
  const hasType = Object.keys(headers).some((name) => name.toLowerCase() === 'content-type')

  return {
    headers: isRecord && !hasType ? { ...headers, 'Content-Type': 'application/json' } : headers,
    params,
    responseType,
    onUploadProgress,
    signal: cancelToken?.signal,
    data: isForm ? await toFormData(body) : encode(body, hasType),
    // An upload may take long: the player sees its progress and can end it.
    ...(isForm && { timeout: 0 }),
  }
}

function encode(body: unknown, hasType: boolean) {
  // With `undefined` the content type of a request without a body is dropped.
  if (body === undefined || body === null) return hasType ? null : undefined
  return typeof body === 'string' ? body : JSON.stringify(body)
}

function queryText(values: QueryValues) {
  return Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&')
}

function decode(this: AxiosRequestConfig, body: unknown, headers: AxiosResponse['headers']) {
  if (body === '' || body === null) return undefined
  if (typeof body !== 'string' || this.responseType === 'text') return body

  const isJson = /json/i.test(String(headers['content-type'])) || /^\s*[[{]/.test(body)
  if (!isJson) return body
  try {
    return JSON.parse(body) as unknown
  } catch {
    return body // Announced as JSON, but isn't: the caller gets the text.
  }
}

export const isAbsolute = (url: string) => /^[a-z][a-z\d+.-]*:\/\//i.test(url)

export function originOf(url: string) {
  try {
    return new URL(url).origin
  } catch {
    return undefined
  }
}

export const headersOf = (headers: AxiosResponse['headers']): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]),
  )

export const replyOf = ({ status, headers, data }: AxiosResponse): HttpReply => ({
  ok: true,
  problem: null,
  data,
  originalError: null,
  status,
  headers: headersOf(headers),
})

export function failedReplyOf(
  error: unknown,
  cancelToken?: CancelToken,
): HttpReply & { problem: HttpProblem } {
  const response = isAxiosError(error) ? error.response : undefined
  const problem = problemOf(error)

  return {
    ok: false,
    problem,
    data: response?.data,
    originalError: problem === 'absorbed' ? null : { message: messageOf(error, cancelToken) },
    status: response?.status,
    headers: response ? headersOf(response.headers) : {},
  }
}

function problemOf(error: unknown): HttpProblem {
  if (error instanceof HttpError) return error.problem
  if (isCancel(error)) return 'cancelled'
  if (!isAxiosError(error)) return 'unknown'
  if (error.response) return 'status'
  return error.code === AxiosError.ETIMEDOUT ? 'timeout' : 'network'
}

function messageOf(error: unknown, cancelToken?: CancelToken) {
  if (isCancel(error)) return cancelToken?.reason
  return error instanceof Error ? error.message : undefined
}
