import { useEffect, useRef, type MouseEvent } from 'react'
import { View, type ViewInstance } from 'react-native'

export const PickerList: (typeof import('./PickerList'))['PickerList'] = (props) => {
  const list = useRef<ViewInstance>(null)
  const element = () => list.current as unknown as HTMLElement | null

  useEffect(() => bringIntoView(element()), [])

  // The choice that the arrow keys have reached stays in sight.
  useEffect(() => bringIntoView(element()?.querySelector('[aria-selected=true]')))

  return <View {...props} {...ofBrowser} ref={list} />
}

function bringIntoView(part?: Element | null) {
  if (!part) return
  part.scrollIntoView?.({ block: 'nearest' })
  returnToField()
}

/** After a pick, Tab goes on from where the player has scrolled or pressed last: that must be the field. */
const returnToField = () => document.activeElement?.scrollIntoView?.({ block: 'nearest' })

const ofBrowser: object = {
  role: 'listbox',
  // A press would take the focus from the field, which closes the list before the press counts.
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
  onMouseUp: returnToField,
}
