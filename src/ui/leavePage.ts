type Leave = () => void

type UnsavedPage = {
  isInFront: () => boolean
  /** Lets the player go on, unless he would rather stay. */
  ask: (leave: Leave) => void
}

const unsavedPages: UnsavedPage[] = []

const askFirst = (page: UnsavedPage | undefined, leave: Leave) => (page ? page.ask(leave) : leave())

/** The way back from the page in view. One with unsaved input asks first. */
export const leavePage = (leave: Leave) =>
  askFirst(
    unsavedPages.find(({ isInFront }) => isInFront()),
    leave,
  )

/** A way out that closes whatever is open, as another tab does, or a page of the menu. */
export const leaveAllPages = (leave: Leave) => askFirst(unsavedPages.at(-1), leave)

/** Puts a page in the way of those who leave. Answers how to let them go again. */
export function holdUnsavedPage(page: UnsavedPage) {
  unsavedPages.push(page)
  return () => void unsavedPages.splice(unsavedPages.indexOf(page), 1)
}
