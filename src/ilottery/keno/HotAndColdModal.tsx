import type { ComponentProps } from 'react'
import { Overlay } from '../../ui/modals/Overlay'
import { HotColdScreen } from './HotColdScreen'

type Props = ComponentProps<typeof HotColdScreen> & { isVisible: boolean }

export const HotAndColdModal = ({ isVisible, ...props }: Props) => (
  <Overlay
    isVisible={isVisible}
    name="Hot and cold numbers"
    onClose={props.onClose}
    closesOnPressOutside
  >
    <HotColdScreen {...props} />
  </Overlay>
)
