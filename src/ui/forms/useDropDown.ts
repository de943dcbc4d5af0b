import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'

export type DropDownItem = { id: number | string; name: string }

export type DropDownOptions<Item extends DropDownItem> = {
  /** Another list starts the field anew. */
  items: readonly Item[]
  /** Position of the item that the field shows at first; -1 for none. */
  defaultIndex?: number
  onItemSelect: (item: Item) => unknown
  onTextChange?: (text: string) => unknown
  onFocus?: () => void
  /** After a pick, too. */
  onBlur?: () => void
  /** Given, the caller decides whether the list may be open. */
  isFocused?: boolean
}

/** What a drop-down shows, and what the player does to it. */
export function useDropDown<Item extends DropDownItem>(options: DropDownOptions<Item>) {
  const { items, defaultIndex = -1, isFocused, onItemSelect, onFocus, onBlur } = options
  const [text, setText] = useState('')
  const [search, setSearch] = useState('')
  const [focus, setFocus] = useState(false)
  const isPicking = useRef(false)

  const [list, setList] = useState<{ items: readonly Item[]; defaultIndex: number }>()
  if (list?.items !== items || list.defaultIndex !== defaultIndex) {
    setList({ items, defaultIndex })
    setText(items[defaultIndex]?.name ?? '')
    setSearch('')
  }

  const [mayBeOpen, setMayBeOpen] = useState(isFocused)
  if (mayBeOpen !== isFocused) {
    setMayBeOpen(isFocused)
    if (isFocused !== undefined) setFocus(isFocused)
  }

  return {
    text,
    listItems: items.filter(({ name }) => holds(name, search)),
    isOpen: focus && isFocused !== false,

    handleFocus: () => {
      onFocus?.()
      setFocus(true)
      setText('')
      setSearch('')
    },

    searchedItems: (typed: string) => {
      setText(typed)
      setSearch(typed)
      void options.onTextChange?.(typed)
    },

    onPressItem: async (item: Item) => {
      setText(item.name)
      setFocus(false)
      // The field loses the focus now, which is no leaving.
      isPicking.current = true
      Keyboard.dismiss()
      try {
        await onItemSelect(item)
      } finally {
        isPicking.current = false
      }
      onBlur?.()
    },

    /** A text that is no item's name goes away. */
    handleBlur: () => {
      if (isPicking.current) return
      if (!items.some(({ name }) => name.toLowerCase() === text.toLowerCase())) setText('')
      onBlur?.()
      if (isFocused === undefined) setFocus(false)
    },
  }
}

const holds = (name: string, search: string) => name.toLowerCase().includes(search.toLowerCase())
