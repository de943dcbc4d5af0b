import type { AxiosRequestConfig } from 'axios'

/** Phones follow every redirect, so only the URL of the response shows that there was one. */
export const withoutRedirects: Pick<AxiosRequestConfig, 'adapter' | 'fetchOptions'> = {}
