import { useState } from 'react'
import type { TicketSubmissionPrizeDTO } from '../../../core/models/tickets/TicketSubmissionPrizeDTO'
import { withApostrophes } from '../../../ui/texts/withApostrophes'
import { orLogged } from '../../reveal/orLogged'
import { CollectThemAllModal } from './CollectThemAllModal'
import { FinalSuperBonusTicketDialog } from './FinalSuperBonusTicketDialog'
import { announcedSuperBonus } from './findSuperBonus'

type Props = {
  prizes: readonly TicketSubmissionPrizeDTO[]
  onOk: () => void
}

/** Tells of the Super Bonus that the ticket has completed, or counted towards. */
export function SuperBonusDialog({ prizes, onOk }: Props) {
  const { theme, name, amount = 0, prizeAwarded } = announcedSuperBonus(prizes) ?? {}
  const [iconTheme] = useState(() => orLogged(() => readIcon(theme)))
  const ofBoth = { showModal: true, title: withApostrophes(name), iconTheme, onOk }

  return prizeAwarded ? (
    <FinalSuperBonusTicketDialog {...ofBoth} points={amount} />
  ) : (
    <CollectThemAllModal {...ofBoth} />
  )
}

const readIcon = (theme?: string) =>
  theme ? (JSON.parse(theme) as { icon?: string } | null)?.icon : undefined
