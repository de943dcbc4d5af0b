let open: () => void

/** Settles when there is a navigation: requests to open a screen are lost before. */
export const navigationReady = new Promise<void>((resolve) => {
  open = resolve
})

export const tellNavigationReady = () => open()
