import type { Shortcut } from './shortcuts'

let items: Shortcut[] = []

const findShortcut = (url: unknown) => items.find(({ userInfo }) => userInfo.url === url)

/**
 * Browsers have no menu for an app's icon. "?shortcut=TicketChecker" in the page's URL starts the
 * app with the shortcut to that `url`. A "quickActionShortcut" event of the window presses the
 * shortcut to the `url` in its detail.
 */
export const shortcuts: (typeof import('./shortcuts'))['shortcuts'] = {
  setItems: async (newItems) => void (items = newItems),
  getInitial: async () => findShortcut(new URLSearchParams(location.search).get('shortcut')),
  subscribe(listener) {
    const press = (event: Event) => {
      const shortcut = findShortcut((event as CustomEvent).detail)
      if (shortcut) listener(shortcut)
    }
    window.addEventListener('quickActionShortcut', press)
    return () => window.removeEventListener('quickActionShortcut', press)
  },
}
