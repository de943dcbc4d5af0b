import {
  createHttpClient,
  type HttpClient,
  type HttpReply,
  type HttpSend,
  type HttpVerb,
  type OutgoingRequest,
  type ResponseInterceptor,
} from '../../platform/http'
import { ApiError } from './ApiError'
import { DeviceRegistrationInternal } from './DeviceRegistrationInternal'

export type ApiRequest = Omit<HttpSend, 'params'> & {
  /** Below the client's base address, with or without a leading slash. */
  url: string
  query?: HttpSend['params']
}

/** What every failed request rejects with. */
export type ApiRejection = { message?: string; payload?: unknown }

export type ApiConfig = { baseURL: string }

export type ApiOptions = {
  requestTransFormation?: {
    addRequestTransform?: (request: OutgoingRequest) => void
    addResponseTransform?: (reply: HttpReply) => void
    asyncRequestTransform?: (request: OutgoingRequest) => Promise<void>
    monitor?: (reply: HttpReply) => void
  }
  responseInterceptor?: ResponseInterceptor
}

type Instance = HttpClient | undefined

const jsonType = { 'Content-Type': 'application/json' }

/** What the clients of the back ends have in common; each hands over its own instance. */
export const BaseAPI = {
  getInstance(config: ApiConfig, options: ApiOptions = {}): HttpClient {
    const { requestTransFormation = {}, responseInterceptor } = options
    const { addRequestTransform, addResponseTransform, asyncRequestTransform, monitor } =
      requestTransFormation

    const http = createHttpClient(config)
    http.addRequestTransform(setDeviceKey)
    if (addRequestTransform) http.addRequestTransform(addRequestTransform)
    if (addResponseTransform) http.addResponseTransform(addResponseTransform)
    if (asyncRequestTransform) http.addAsyncRequestTransform(asyncRequestTransform)
    if (monitor) http.addMonitor(monitor)
    if (responseInterceptor) http.addInterceptor(responseInterceptor)
    return http
  },

  async get<Body = unknown>(instance: Instance, request: ApiRequest) {
    const { query: params, responseType } = request
    return returnResponse<Body>(await send(instance, 'get', request, { params, responseType }))
  },

  async post<Body = unknown>(instance: Instance, request: ApiRequest) {
    const { body, onUploadProgress, cancelToken } = request
    const fields = { body, onUploadProgress, cancelToken }
    return returnResponse<Body>(await send(instance, 'post', request, fields))
  },

  async put<Body = unknown>(instance: Instance, request: ApiRequest) {
    return returnResponse<Body>(await send(instance, 'put', request, { body: request.body }))
  },

  async delete<Body = unknown>(instance: Instance, request: ApiRequest) {
    const { query: params, responseType } = request
    return returnResponse<Body>(await send(instance, 'delete', request, { params, responseType }))
  },

  reset: (instance: Instance) => BaseAPI.setHeaders(instance),

  /** Sets the content type of requests that name none; all other headers go by request. */
  setHeaders(instance: Instance, headers?: Record<string, string>) {
    const { 'Content-Type': type } = { ...jsonType, ...headers }
    checkSetUp(instance).setDefaultHeaders({ 'Content-Type': type })
  },

  send,
  returnResponse,
}

function setDeviceKey({ headers }: OutgoingRequest) {
  const key = DeviceRegistrationInternal.device?.deviceKey
  if (key) headers['X-DEVICE-KEY'] = key
}

async function send(
  instance: Instance,
  verb: HttpVerb,
  { url, headers, withCredentials }: ApiRequest,
  fields: HttpSend,
): Promise<HttpReply> {
  return checkSetUp(instance).send(verb, url, {
    ...fields,
    headers: { ...jsonType, ...headers },
    withCredentials,
  })
}

function checkSetUp(instance: Instance) {
  if (!instance) throw new ApiError('not_setup')
  return instance
}

/** The body of a reply that succeeded; else a rejection in the back end's own words. */
async function returnResponse<Body = unknown>(reply: HttpReply): Promise<Body> {
  if (succeeded(reply)) return reply.data as Body
  throw rejectionOf(reply)
}

export const succeeded = ({ ok, problem }: HttpReply) => ok || !problem

export function rejectionOf({ data, originalError }: HttpReply): ApiRejection {
  const body = data as { title?: string; message?: string } | null | undefined
  return { message: body?.title || body?.message || originalError?.message, payload: data }
}
