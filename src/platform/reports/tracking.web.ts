/** Browsers ask for nothing of the kind. */
export const tracking: (typeof import('./tracking'))['tracking'] = {
  askPermission: async () => {},
}
