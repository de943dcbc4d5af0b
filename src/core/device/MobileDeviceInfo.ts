export type MobileDeviceInfo = {
  manufacturer: string
  model: string
  tablet: boolean
  simulator: boolean
}
