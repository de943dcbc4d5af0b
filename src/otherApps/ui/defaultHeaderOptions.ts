import { customHeader } from '../../ui/header/customHeader'

export const defaultHeaderOptions = customHeader({ canGoBack: true })
