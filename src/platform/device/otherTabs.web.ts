const name = 'news'

export const otherTabs: (typeof import('./otherTabs'))['otherTabs'] = {
  tell(news) {
    try {
      // The other tabs hear of each change of the record: emptied again, it can tell the same twice.
      localStorage.setItem(name, news)
      localStorage.removeItem(name)
    } catch {
      // A window without storage has nothing in common with others.
    }
  },

  listen(listener) {
    const hear = ({ key, newValue }: StorageEvent) => {
      if (key === name && newValue) listener(newValue)
    }
    window.addEventListener('storage', hear)
    return () => window.removeEventListener('storage', hear)
  },
}
