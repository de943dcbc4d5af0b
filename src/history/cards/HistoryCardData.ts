import type { ImageSourcePropType } from 'react-native'
import type { PrizeType } from '../../core/models/tickets/PrizeType'

/** What a row of the history says. Which fields count depends on `isNotStatic`. */
export type HistoryCardData = {
  title?: string
  points?: number | null
  /** The card with entries, prizes or a line of details. */
  isNotStatic?: boolean

  /** The points were spent on a reward, not earned. */
  isReward?: boolean
  bonusPoints?: number | null
  /** Marks the points as a bonus, also where nobody knows which part of them is one. */
  isBonusTicket?: boolean
  ticketNumber?: string
  gameName?: string
  transactionId?: string
  leftIcon?: ImageSourcePropType
  extra_data?: { display_name?: string; gameName?: string } | null
  base_extra_data?: { action_type?: string; append_to_title?: string } | null
  codes?: readonly { code: string }[] | null

  text?: string
  entries?: number | null
  /** The name of a glyph. */
  icon?: string
  iconColor?: string
  /** What only an entered ticket has. */
  ticketId?: number | string
  prizes?: readonly { id: number; prizeType: PrizeType; amount: number }[]
  isPending?: boolean
}
