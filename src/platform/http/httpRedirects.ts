import type { AxiosRequestConfig } from 'axios'

/** Phones follow every redirect, so that only the answer's address tells. */
export const withoutRedirects: Pick<AxiosRequestConfig, 'adapter' | 'fetchOptions'> = {}
