type Splash = typeof import('./splash')

/** The page itself shows a splash until the app renders its first screen. */
export const keepSplash: Splash['keepSplash'] = () => {}

export const hideSplash: Splash['hideSplash'] = () => {
  document.getElementById('splash')?.remove()
}
