import { useState } from 'react'
import { Button } from '../Button'

/** For dialogs of which one at a time is shown: a button opens each, by its name. */
export function useOpeners() {
  const [shown, setShown] = useState('')

  return {
    shown,
    hide: () => setShown(''),
    openers: (dialogs: object) =>
      Object.keys(dialogs).map((name) => (
        <Button key={name} size="text" onPress={() => setShown(name)}>
          {name}
        </Button>
      )),
  }
}
