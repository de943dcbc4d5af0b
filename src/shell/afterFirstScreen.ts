/** Settles when the first screen has had the time to be drawn and pressed: the rest can wait for it. */
export const afterFirstScreen = () => new Promise((resolve) => setTimeout(resolve, 150))
