export type WebDeviceInfo = {
  browser: string
  browserVersion: string
  userAgent: string
}
