import type { ComponentProps } from 'react'
import { useChoiceKeys } from '../platform/views/choiceKeys'
import { CustomIconTypes } from './icons/CustomIconTypes'
import { IconButton } from './icons/IconButton'

/** One choice of several. The view around all of them has the role "radiogroup". */
export function Radio({ buttonProps, ...props }: ComponentProps<typeof IconButton>) {
  return (
    <IconButton
      iconName={CustomIconTypes.radioButton}
      selectedIconName={CustomIconTypes.radioButtonSelected}
      buttonProps={{ role: 'radio', ref: useChoiceKeys('radio'), ...buttonProps }}
      {...props}
    />
  )
}
