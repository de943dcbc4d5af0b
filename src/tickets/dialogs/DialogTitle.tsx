import type { ComponentProps } from 'react'
import { Text } from '../../ui/Text'
import { useTicketColors } from './useTicketColors'

export function DialogTitle({ style, ...props }: ComponentProps<typeof Text>) {
  const { plain: color } = useTicketColors()
  return <Text variant="h6" role="heading" {...props} style={[{ color }, style]} />
}
