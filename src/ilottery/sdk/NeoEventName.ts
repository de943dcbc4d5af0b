/** The one channel on which the vendor's own screens tell the app something. */
export const NeoEvent = 'NeoSdk.Event'

export const NeoEventName = {
  HostLogin: 'HostLogin',
  ShoppingCartStatusUpdated: 'ShoppingCartStatusUpdated',
  OpenPage: 'OpenPage',
  CommonEvent: 'CustomOpenPage',
  Error: 'Error',
} as const

export type NeoEventName = (typeof NeoEventName)[keyof typeof NeoEventName]
