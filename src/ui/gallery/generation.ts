const name = 'third'

/** Whether the address asks for the theme of the third generation instead of the app's own. */
export const showsThirdGeneration = () => new URLSearchParams(location.search).has(name)

/** Loads the page again, since some styles are made once. */
export function changeGeneration() {
  location.search = showsThirdGeneration() ? '' : name
}
