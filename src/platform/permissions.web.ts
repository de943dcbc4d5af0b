type Permissions = typeof import('./permissions')

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const

// Some browsers can ask, but not tell.
export const check: Permissions['check'] = async (permission) => {
  try {
    return statuses[(await navigator.permissions.query({ name: permission })).state]
  } catch {
    return 'unavailable'
  }
}

export const request: Permissions['request'] = async (permission) => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch (error) {
    const isRefused = error instanceof DOMException && error.name === 'NotAllowedError'
    if (!isRefused) return 'unavailable'
    return (await check(permission)) === 'blocked' ? 'blocked' : 'denied'
  }
}
