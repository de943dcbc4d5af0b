import type { ComponentProps } from 'react'
import { Switch as SmallSwitch } from 'react-native'

/** Has the room for a finger that it has on phones. */
export function Switch(props: ComponentProps<typeof SmallSwitch>) {
  // While it is on, the knob takes its colour from a property that only browsers have.
  const knob = { activeThumbColor: props.thumbColor } as object
  return (
    <label style={{ padding: room, margin: -room }}>
      <SmallSwitch {...props} {...knob} />
    </label>
  )
}

const room = 14
