import type { ComponentProps } from 'react'
import { Button } from '../../ui/Button'
import { ButtonRow } from '../../ui/modals/ButtonRow'

type Props = Pick<ComponentProps<typeof Button>, 'busy' | 'disabled' | 'children' | 'onPress'> & {
  onCancel: () => void
}

/** Goes on with a redemption, or leaves it. */
export const RedeemButtons = ({ onCancel, ...goOn }: Props) => (
  <ButtonRow>
    <Button size="text" onPress={onCancel}>
      Cancel
    </Button>
    <Button size="text" {...goOn} />
  </ButtonRow>
)
