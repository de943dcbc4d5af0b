import type { TextInputProps } from 'react-native'

/** Props of a text field in which what is typed takes the place of what stands there. */
export const selectsText: Pick<TextInputProps, 'selectTextOnFocus'> = { selectTextOnFocus: true }
