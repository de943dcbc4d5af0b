import { useState } from 'react'
import { Button } from '../Button'

/** Opens one dialog at a time, with a button for each dialog's name. */
export function useDialogButtons() {
  const [openDialogName, setOpenDialogName] = useState('')

  return {
    openDialogName,
    closeDialog: () => setOpenDialogName(''),
    renderDialogButtons: (dialogs: object) =>
      Object.keys(dialogs).map((name) => (
        <Button key={name} size="text" onPress={() => setOpenDialogName(name)}>
          {name}
        </Button>
      )),
  }
}
