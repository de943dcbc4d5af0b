import { useState } from 'react'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import type { FieldProps } from './Field'
import { atRightEdge } from './InputIcon'
import { TextField } from './TextField'

/** Hides what is typed until the player asks to see it. */
export function PasswordField(props: FieldProps<string>) {
  const [showPassword, setShowPassword] = useState(false)

  const field = {
    ...props.field,
    secureTextEntry: !showPassword,
    rightIcon: {
      ...props.field.rightIcon,
      name: showPassword ? CustomIconTypes.show : CustomIconTypes.hide,
      onPress: () => setShowPassword(!showPassword),
      containerStyle: atRightEdge,
    },
  }
  return <TextField {...props} field={field} />
}
