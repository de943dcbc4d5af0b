export type OtherTabs = {
  tell: (news: string) => void
  /** Answers how to stop listening. */
  listen: (listener: (news: string) => void) => () => void
}

/** Further tabs in which the same browser shows the app; a phone has none. */
export const otherTabs: OtherTabs = { tell: () => {}, listen: () => () => {} }
