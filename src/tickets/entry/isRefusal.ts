/** Whether the ticket itself was refused: one that the back end couldn't look at may be tried again. */
export const isRefusal = ({ status = 0 }: { status?: number }) =>
  status >= 400 && status < 500 && status !== 401 && status !== 429
