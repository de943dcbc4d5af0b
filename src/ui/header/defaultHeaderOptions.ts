import { customHeader } from './customHeader'

export const defaultHeaderOptions = customHeader({ canGoBack: true })
