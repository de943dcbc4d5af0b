/** Whether a back end refused the request itself. After other errors, sending it again may help. */
export const isRefusal = ({ status = 0 }: { status?: number }) =>
  status >= 400 && status < 500 && status !== 401 && status !== 429
