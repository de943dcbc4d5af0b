import { useState } from 'react'
import { chooseDialog, type Deed, type TicketOutcome } from './chooseDialog'

/** Leads from one dialog to the next. Each new ticket begins anew. */
export function useResultSteps(outcome: TicketOutcome, close: () => void) {
  const { prizes } = outcome
  const [last, follow] = useState<{ prizes: typeof prizes; deed: Deed }>()
  const isNew = !last || (prizes.length > 0 && prizes !== last.prizes)
  const deed = isNew ? 'enteredTicket' : last.deed

  const go = (next: Deed) => follow({ prizes, deed: next })
  function leave() {
    go('left')
    close()
  }

  return {
    dialog: chooseDialog(outcome, deed),
    go,
    leave,
    /** Pressed again while a dialog is awaited, OK ends it. */
    goOn: () =>
      deed === 'enteredTicket' && chooseDialog(outcome, 'readResult') ? go('readResult') : leave(),
  }
}
