import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'

export type DropDownItem = { id: number | string; name: string }

export type DropDownOptions<Item extends DropDownItem> = {
  /** Another list starts the field anew. */
  items: readonly Item[]
  /** Position of the item that the field shows at first; -1 for none. */
  defaultIndex?: number
  /** What the field shows where no item is chosen: a choice that the list doesn't hold, or not yet. */
  defaultText?: string
  onItemSelect: (item: Item) => unknown
  onTextChange?: (text: string) => unknown
  onFocus?: () => void
  /** Called after a pick, too. */
  onBlur?: () => void
  /** Where this is given, the caller decides whether the list may be open. */
  isFocused?: boolean
}

/** What a drop-down shows, and what the player does to it. */
export function useDropDown<Item extends DropDownItem>(options: DropDownOptions<Item>) {
  const { items, defaultIndex = -1, defaultText = '', isFocused } = options
  const { onItemSelect, onFocus, onBlur } = options
  const [text, setText] = useState('')
  const [search, setSearch] = useState('')
  /** The name of the item that is chosen. */
  const [last, setLast] = useState('')
  const [focus, setFocus] = useState(false)
  /** The back key has closed the list, though the field keeps the focus. */
  const [isClosed, setClosed] = useState(false)
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  const isPicking = useRef(false)

  const name = items[defaultIndex]?.name ?? defaultText
  const [list, setList] = useState<{ items: readonly Item[]; name: string }>()
  if (list?.items !== items || list.name !== name) {
    setList({ items, name })
    setLast(name)
    // Whoever is typing already goes on with the new items.
    if (!focus) {
      setText(name)
      setSearch('')
    }
  }

  const [mayBeOpen, setMayBeOpen] = useState(isFocused)
  if (mayBeOpen !== isFocused) {
    setMayBeOpen(isFocused)
    setClosed(false)
    if (isFocused !== undefined) setFocus(isFocused)
  }

  return {
    text,
    selection,
    onSelectionChange: () => setSelection(undefined),
    listItems: items.filter(({ name }) => holds(name, search)),
    isOpen: focus && !isClosed && isFocused !== false,

    openList: () => setClosed(false),
    closeList: () => {
      setClosed(true)
      setText(last)
      setSearch('')
      // What is typed next takes its place.
      setSelection({ start: 0, end: last.length })
    },

    handleFocus: () => {
      onFocus?.()
      setFocus(true)
      setClosed(false)
      setText('')
      setSearch('')
    },

    searchedItems: (typed: string) => {
      setText(typed)
      setSearch(typed)
      setClosed(false)
      void options.onTextChange?.(typed)
    },

    onPressItem: async (item: Item) => {
      setText(item.name)
      setLast(item.name)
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

    /** What is chosen shows again. Without a choice, a text that is no item's name goes away. */
    handleBlur: () => {
      if (isPicking.current) return
      const isName = items.some(({ name }) => name.toLowerCase() === text.toLowerCase())
      if (last || !isName) setText(last)
      onBlur?.()
      if (isFocused === undefined) setFocus(false)
    },
  }
}

const holds = (name: string, search: string) => name.toLowerCase().includes(search.toLowerCase())
