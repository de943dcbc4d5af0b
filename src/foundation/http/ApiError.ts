export const ApiErrorMessages = {
  not_setup: 'Api not setup, call API.setup(config);',
} as const

/** A client was used before it was set up. */
export class ApiError extends Error {
  constructor(key: keyof typeof ApiErrorMessages) {
    super(ApiErrorMessages[key])
    this.name = 'ApiError'
  }
}
