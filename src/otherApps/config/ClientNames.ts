export const ClientNames = { RW: 'RW', QV: 'QV' } as const
