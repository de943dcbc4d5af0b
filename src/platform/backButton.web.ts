import type { BackListener } from './backButton'

const listeners: BackListener[] = []

// On the window, after open dialogs have had their chance to take the key.
window.addEventListener('keyup', (event) => {
  if (event.key !== 'Escape' || event.isComposing) return
  listeners.findLast((listener) => listener() === true)
})

export const onBackButton: (typeof import('./backButton'))['onBackButton'] = (listener) => {
  const own: BackListener = () => listener()
  listeners.push(own)
  return () => {
    const index = listeners.indexOf(own)
    if (index >= 0) listeners.splice(index, 1)
  }
}
