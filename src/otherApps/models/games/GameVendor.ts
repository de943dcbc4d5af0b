export const GameVendor = {
  KVT: 'KVT',
  SGI: 'SGI',
  IGT: 'IGT',
  NEOGAME: 'NEOGAME',
  DEZ: 'DEZ',
  NGLKVT: 'NGLKVT',
} as const
export type GameVendor = (typeof GameVendor)[keyof typeof GameVendor]
