export const reachability: (typeof import('./reachability'))['reachability'] = {
  query: async () => navigator.onLine,
  subscribe(listener) {
    const tell = () => listener(navigator.onLine)
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    return () => {
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
