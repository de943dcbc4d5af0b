import type { ComponentProps } from 'react'
import { CustomIconTypes } from './icons/CustomIconTypes'
import { IconButton } from './icons/IconButton'
import type { AppTheme } from './theme/InternalTheme'

type Props = Omit<ComponentProps<typeof IconButton>, 'theme'> & {
  /** An unchecked box has this theme's primary color. */
  theme?: Pick<AppTheme, 'colors'>
}

export function Checkbox({
  theme,
  defaultColor = theme?.colors.primary,
  buttonProps,
  ...props
}: Props) {
  return (
    <IconButton
      iconName={CustomIconTypes.checkboxUnchecked}
      selectedIconName={CustomIconTypes.checkboxChecked}
      defaultColor={defaultColor}
      buttonProps={{ role: 'checkbox', ...buttonProps }}
      {...props}
    />
  )
}
