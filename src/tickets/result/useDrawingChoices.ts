import { useEffect, useEffectEvent, useState } from 'react'
import type { DrawOptOut, PrizeOptOut } from '../../core/models/promotions/DrawOptOut'
import type { TicketSubmissionPrizeDTO as Prize } from '../../core/models/tickets/TicketSubmissionPrizeDTO'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import type { ToggleEntry } from './SecondChanceEntry'

/** Tells the back end of choices; `false` says that it didn't take them. */
export type SendChoices = (choices: PrizeOptOut | PrizeOptOut[]) => unknown

/** A choice that the player has still to confirm. */
type Question = {
  entry: Prize
  choice: PrizeOptOut & { prizeId: number }
  setSwitchOn: (isOn: boolean) => void
  hasFailed?: boolean
}

type Given = {
  prizes: TicketSubmissionPrizeDTOList
  /** What the player has chosen for drawings before. */
  stored?: readonly DrawOptOut[]
  send: SendChoices
}

/** Lets the player stay out of the drawings of a ticket, or take part. */
export function useDrawingChoices({ prizes, stored, send }: Given) {
  const [questions, setQuestions] = useState<Question[]>([])
  /** Choices by prize. They hold even if the stored ones arrive later. */
  const [choices, setChoices] = useState<Record<number, PrizeOptOut | undefined>>({})

  const applyStored = useEffectEvent(() => {
    const entries = prizes.getEntries()
    if (!stored?.length || entries.length === 0) return
    void send(
      stored.map((preference) => {
        const entry = entries.find(({ draw }) => draw?.id === preference.drawId)
        return (entry && choices[entry.id]) ?? { ...preference, prizeId: entry?.id }
      }),
    )
  })
  useEffect(() => applyStored(), [prizes, stored])

  const ask: ToggleEntry = (entry, _, isSwitchOn, _preference, setSwitchOn) => {
    const { id: prizeId, draw } = entry
    if (!prizeId || !draw?.id || !draw.name) return
    const choice = { prizeId, drawId: draw.id, optOut: isSwitchOn }
    setQuestions((others) => [...others, { entry, choice, setSwitchOn }])
  }

  const [question] = questions
  const goBack = () => setQuestions(([, ...others]) => others)

  async function confirm({ choice, ...asked }: Question) {
    const { prizeId, optOut } = choice
    const before = choices[prizeId]
    const keep = (kept?: PrizeOptOut) => setChoices((all) => ({ ...all, [prizeId]: kept }))

    goBack()
    keep(choice)
    asked.setSwitchOn(!optOut)
    if ((await send(choice)) !== false) return

    keep(before)
    asked.setSwitchOn(optOut)
    setQuestions((others) => [...others, { ...asked, choice, hasFailed: true }])
  }

  return {
    preferenceFor: ({ id, draw }: Prize): PrizeOptOut | undefined =>
      choices[id] ?? stored?.find(({ drawId }) => drawId === draw?.id),
    ask,
    /** What the dialog asks. */
    question: question && {
      optOut: question.choice.optOut,
      hasFailed: question.hasFailed,
      entries: question.entry.amount ?? 0,
      drawName: question.entry.draw?.name,
      optInMessage: question.entry.draw?.optInMessage,
      optOutMessage: question.entry.draw?.optOutMessage,
      onOk: () => void confirm(question),
      onGoBack: goBack,
    },
  }
}
