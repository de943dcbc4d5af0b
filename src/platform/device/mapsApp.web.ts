/** A browser has no maps app: a page shows the way to the place. */
export const mapsAddress: (typeof import('./mapsApp'))['mapsAddress'] = ({ latitude, longitude }) =>
  `https://www.google.com/maps/dir/?api=1&destination=${latitude},${longitude}`
