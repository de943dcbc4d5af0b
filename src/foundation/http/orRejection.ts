import type { ApiRejection } from './BaseAPI'

/** Makes a failure an answer like any other: callers tell it by its `message` and `payload`. */
export const orRejection = <Body>(reply: Promise<Body>): Promise<Body | ApiRejection> =>
  reply.catch((rejection: ApiRejection) => rejection)
