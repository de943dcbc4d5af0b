import type { ComponentProps } from 'react'
import { CustomIconTypes } from './icons/CustomIconTypes'
import { IconButton } from './icons/IconButton'

export function Radio({ buttonProps, ...props }: ComponentProps<typeof IconButton>) {
  return (
    <IconButton
      iconName={CustomIconTypes.radioButton}
      selectedIconName={CustomIconTypes.radioButtonSelected}
      buttonProps={{ role: 'radio', ...buttonProps }}
      {...props}
    />
  )
}
