import isEqual from 'fast-deep-equal'
import { memo, useLayoutEffect, useRef, useState, type ComponentType } from 'react'

/**
 * A card that is drawn anew only when what it shows has changed. Lists may give it a fresh record
 * and a fresh `onPress` each time: the latest one is called.
 */
export function drawnOnChange<Props extends { onPress?: () => void }>(Card: ComponentType<Props>) {
  const KeptCard = memo(Card, isEqual)

  return function DrawnOnChange(props: Props) {
    const latest = useRef(props.onPress)
    const [press] = useState(() => () => latest.current?.())
    useLayoutEffect(() => {
      latest.current = props.onPress
    })
    return <KeptCard {...props} onPress={props.onPress && press} />
  }
}
