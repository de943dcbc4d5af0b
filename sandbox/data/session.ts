const hour = 3600

export function createSession() {
  return {
    /** How long the tokens of a sign-in hold, in seconds. */
    lifetimes: {
      access_token: 12 * hour,
      refresh_token: 30 * 24 * hour,
      session_token: 12 * hour,
    },
    /** Wrong passwords that lock an account; the last ones before it come with a warning. */
    attempts: { allowed: 5, warnedAbout: 3 },
  }
}
