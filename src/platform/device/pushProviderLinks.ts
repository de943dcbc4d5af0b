type Listener = (link: string) => void

/** Hands on the links of push messages. One that comes before anybody listens waits. */
export function createPushLinks(collect: (tell: Listener) => void) {
  let waiting: string | undefined
  let listener: Listener | undefined

  return {
    /** Called as early as possible: the message that opened the app may come at once. */
    collect: () =>
      collect((link) => {
        if (listener) listener(link)
        else waiting = link
      }),

    /** Answers how to stop listening. */
    subscribe(next: Listener) {
      listener = next
      if (waiting) next(waiting)
      waiting = undefined
      return () => void (listener = undefined)
    },
  }
}
