const parameter = 'material3'

/** Returns whether the page's URL asks for Material 3 instead of the app's own theme. */
export const usesMaterial3 = () => new URLSearchParams(location.search).has(parameter)

/** Reloads the page, since some styles are created only once. */
export function toggleMaterial3() {
  location.search = usesMaterial3() ? '' : parameter
}
