import type { ComponentProps } from 'react'
import { ModalFrame } from '../../ui/modals/ModalFrame'
import { HotColdScreen } from './HotColdScreen'

type Props = ComponentProps<typeof HotColdScreen> & { isVisible: boolean }

/** A press beside the card closes it, too. */
export const HotAndColdModal = ({ isVisible, ...numbers }: Props) => (
  <ModalFrame
    isVisible={isVisible}
    name="Hot and cold numbers"
    onBack={numbers.onClose}
    onPressBeside={numbers.onClose}
  >
    <HotColdScreen {...numbers} />
  </ModalFrame>
)
