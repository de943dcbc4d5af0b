import { Dimensions, type DisplayMetrics } from 'react-native'

/** Makes the app use its page's width, which `public/index.html` limits, as the window's width. */
export function limitWidthToPage() {
  const limitWidth = (sizes: { window: DisplayMetrics }) => {
    sizes.window.width = document.body.clientWidth
  }
  limitWidth({ window: Dimensions.get('window') })
  // All listeners get the same object, and this one gets it first.
  Dimensions.addEventListener('change', limitWidth)
}
