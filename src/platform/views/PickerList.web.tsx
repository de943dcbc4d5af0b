import { useEffect, useRef, type MouseEvent } from 'react'
import { View, type ViewInstance } from 'react-native'

export const PickerList: (typeof import('./PickerList'))['PickerList'] = (props) => {
  const list = useRef<ViewInstance>(null)
  const element = () => list.current as unknown as HTMLElement | null

  useEffect(() => {
    element()?.scrollIntoView?.({ block: 'nearest' })
  }, [])

  // The choice that the arrow keys have reached stays in sight.
  useEffect(() => {
    element()?.querySelector('[aria-selected=true]')?.scrollIntoView?.({ block: 'nearest' })
  })

  return <View {...props} {...ofBrowser} ref={list} />
}

const ofBrowser: object = {
  role: 'listbox',
  // A press would take the focus from the field, which closes the list before the press counts.
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
}
