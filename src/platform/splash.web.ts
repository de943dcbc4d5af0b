/** The page itself shows a splash until the app draws its first screen. */
export const hideSplash: (typeof import('./splash'))['hideSplash'] = () => {
  document.getElementById('splash')?.remove()
}
