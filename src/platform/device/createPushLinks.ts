type Listener = (link: string) => void

/** Passes on the links of push messages. Keeps a link that arrives before there is a listener. */
export function createPushLinks(listen: (report: Listener) => void) {
  let pendingLink: string | undefined
  let listener: Listener | undefined

  return {
    /** Call this as early as possible: the message that opened the app may arrive at once. */
    collect: () =>
      listen((link) => {
        if (listener) listener(link)
        else pendingLink = link
      }),

    /** Returns the function that stops listening. */
    subscribe(newListener: Listener) {
      listener = newListener
      if (pendingLink) newListener(pendingLink)
      pendingLink = undefined
      return () => void (listener = undefined)
    },
  }
}
