/** The three phases of a request type; a pending result that is dispatched runs through them too. */
export const REQUEST = <Type extends string>(type: Type) => `${type}_PENDING` as const
export const SUCCESS = <Type extends string>(type: Type) => `${type}_FULFILLED` as const
export const FAILURE = <Type extends string>(type: Type) => `${type}_REJECTED` as const

/** Ends a request whose answer nobody wants any more. */
export const DROPPED = <Type extends string>(type: Type) => `${type}_DROPPED` as const

/** The request that a phase belongs to, and the phase. */
export function readPhase(type: string) {
  const [, request, phase] = /^(.+)_(PENDING|FULFILLED|REJECTED|DROPPED)$/.exec(type) ?? []
  return request === undefined ? undefined : { request, phase }
}

/** Sends every slice but the virtual tour back to its initial value. */
export const CLEAR_APP_STATE = 'app/CLEAR_APP_STATE' as const
