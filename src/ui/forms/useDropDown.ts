import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { filterNamed, findNamed } from './findNamed'

export type DropDownItem = { id: number | string; name: string }

export type DropDownOptions<Item extends DropDownItem> = {
  /** Another list starts the field anew. */
  items: readonly Item[]
  /** Position of the item that the field shows at first; -1 for none. */
  defaultIndex?: number
  /** What the field shows where no item is chosen: a choice that the list doesn't hold, or not yet. */
  defaultText?: string
  /** Another name of an item, as the two letters of a state. */
  codeOf?: (item: Item) => string | undefined
  onItemSelect: (item: Item) => unknown
  onTextChange?: (text: string) => unknown
  onFocus?: () => void
  /** Called after a pick, too. */
  onBlur?: () => void
  /** Where this is given, the caller decides whether the list may be open. */
  isFocused?: boolean
}

/**
 * The player is in the field, which shows what he types. After the back key, which closes the list, it
 * shows what is chosen until he types again.
 */
type Visit = { text?: string; isOpen: boolean }

const nothing = { text: '', chosen: '' }

/** What a drop-down shows, and what the player does to it. */
export function useDropDown<Item extends DropDownItem>(options: DropDownOptions<Item>) {
  const { items, defaultIndex = -1, defaultText = '', isFocused } = options
  const { codeOf, onItemSelect, onFocus, onBlur } = options
  const given = items[defaultIndex]?.name ?? defaultText
  /** What the caller gives, until the player chooses. */
  const [choice, setChoice] = useState({ name: given, given, items })
  /** None while the player is elsewhere: then the field shows what is chosen. */
  const [visit, setVisit] = useState<Visit>()
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  /** What was typed last, and what was chosen then. */
  const typed = useRef(nothing)
  const isPicking = useRef(false)

  if (choice.items !== items || choice.given !== given) setChoice({ name: given, given, items })

  const choose = (item: Item) => {
    setChoice({ ...choice, name: item.name })
    return onItemSelect(item)
  }

  /** A name that is typed in full is chosen. A code is so later, as it may be a name's beginning. */
  const chooseNamed = (text: string, hasLeft = !visit) => {
    const item = findNamed(items, text, hasLeft ? codeOf : undefined)
    typed.current = { text, chosen: item?.name ?? choice.name }
    if (item && item.name !== choice.name) void choose(item)
  }

  // What was typed may stand in a list that comes later, as a city in that of its state. Where the
  // caller has chosen something else since, that holds.
  const chooseTyped = useEffectEvent(() => {
    const { text, chosen } = typed.current
    if (!given || given === chosen) chooseNamed(text)
  })
  useEffect(() => chooseTyped(), [items])

  return {
    text: visit?.text ?? choice.name,
    selection,
    onSelectionChange: () => setSelection(undefined),
    listItems: filterNamed(items, visit?.text ?? ''),
    isOpen: !!visit?.isOpen && isFocused !== false,

    handleFocus: () => {
      onFocus?.()
      setVisit({ text: '', isOpen: true })
    },

    searchedItems: (text: string) => {
      void options.onTextChange?.(text)
      // A browser also fills in fields that the player isn't in.
      if (visit) setVisit({ text, isOpen: true })
      chooseNamed(text)
    },

    closeList: () => {
      typed.current = nothing
      setVisit({ isOpen: false })
      // What is typed next takes its place.
      setSelection({ start: 0, end: choice.name.length })
    },
    openList: () => setVisit(visit && { ...visit, isOpen: true }),

    onPressItem: async (item: Item) => {
      typed.current = nothing
      setVisit(undefined)
      // The field loses the focus now, which is no leaving.
      isPicking.current = true
      Keyboard.dismiss()
      try {
        await choose(item)
      } finally {
        isPicking.current = false
      }
      onBlur?.()
    },

    handleBlur: () => {
      if (isPicking.current) return
      if (visit?.text) chooseNamed(visit.text, true)
      setVisit(undefined)
      onBlur?.()
    },
  }
}
