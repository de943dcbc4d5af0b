export const openAppSettings: (typeof import('./appSettings'))['openAppSettings'] = undefined
