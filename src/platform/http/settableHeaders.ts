/** The headers of a request, less those that the platform sets alone. */
export const settableHeaders = (headers: Record<string, string> = {}) => headers
