/** Goes back from a screen, unless it is the first one. */
export function leave(navigation: { canGoBack: () => boolean; goBack: () => void }) {
  if (navigation.canGoBack()) navigation.goBack()
}
