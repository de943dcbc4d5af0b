export const keptText: (typeof import('./keptText'))['keptText'] = {
  read: (name) => localStorage.getItem(name),
  write: (name, text) => localStorage.setItem(name, text),
}
