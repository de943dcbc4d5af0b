import type { HistoryActivity } from '../../core/models/history/HistoryActivity'
import { assets } from '../../foundation/assets/assets'
import { appDates } from '../../foundation/dates/appDates'
import type { Instant } from '../../foundation/dates/moment'
import type { HistoryCardData } from '../cards/HistoryCardData'

/** What the platform adds to a line of the history, as a rule in texts. */
type Details = Partial<
  Record<
    | 'digital_reveal'
    | 'gameName'
    | 'transactionId'
    | 'web_code'
    | 'entry_code'
    | 'game_number'
    | 'book_number'
    | 'ticket_number'
    | 'validation_code',
    string
  >
> & { pre_assigned?: boolean }

/** What the platform adds to the activity behind a line of the history. */
type ActivityDetails = Partial<
  Record<
    | 'ticket_set_type'
    | 'action_type'
    | 'is_collect_them_all'
    | 'super_bonus_key'
    | 'superbonus_start_date'
    | 'superbonus_end_date'
    | 'theme',
    string
  >
>

const detailsOf = ({ extra_data }: HistoryActivity) => extra_data as Details | null | undefined
const activityOf = ({ base_extra_data }: HistoryActivity) =>
  (base_extra_data ?? {}) as ActivityDetails

/** The card of earned points. */
export function describeEarnedPoints(row: HistoryActivity): HistoryCardData {
  const details = detailsOf(row)
  const { action_type, ticket_set_type, is_collect_them_all, theme } = activityOf(row)
  const isRevealed = Boolean(details?.digital_reveal) && ticket_set_type !== 'INTERACTIVE'
  const hasPicture = is_collect_them_all || isOfRunningSuperBonus(row)

  return {
    title: row.activityTitle,
    points: row.num_points,
    bonusPoints: row.bonusPoints,
    isReward: !row.type_id,
    isBonusTicket: details?.pre_assigned === true || isRevealed,
    ticketNumber: action_type === 'interactive_game' ? '' : ticketNumber(details),
    gameName: action_type === 'einstant' ? undefined : afterBlank(details?.gameName),
    transactionId: is_collect_them_all ? undefined : afterBlank(details?.transactionId),
    leftIcon: hasPicture ? superBonusPicture(theme) : undefined,
    extra_data: details,
    base_extra_data: row.base_extra_data,
  }
}

/** The Super Bonus whose progress the player can still look up by a row. */
export function superBonusToOpen(row: HistoryActivity): string | undefined {
  const { super_bonus_key, is_collect_them_all } = activityOf(row)
  const isOpen = is_collect_them_all ? !hasEnded(row) : isOfRunningSuperBonus(row)
  return isOpen ? super_bonus_key : undefined
}

const afterBlank = (text?: string) => text && ` ${text}`

function ticketNumber(details: Details | null | undefined) {
  const { web_code, entry_code, ticket_number } = details ?? {}
  const code = web_code || entry_code
  if (code) return ` [${code}]`
  if (!ticket_number) return ''
  const { game_number, book_number, validation_code } = details ?? {}
  return ` [${[game_number, book_number, ticket_number, validation_code].filter(Boolean).join('-')}]`
}

/** A missing date stands for now; with one that can't be read no comparison holds. */
const timeOf = (date: Instant) => appDates.utcDateTimeFor(date).valueOf()

const hasEnded = (row: HistoryActivity) => Date.now() > timeOf(activityOf(row).superbonus_end_date)

/** Whether the points were earned within the Super Bonus that is on now. */
function isOfRunningSuperBonus(row: HistoryActivity) {
  const { super_bonus_key, superbonus_start_date, superbonus_end_date } = activityOf(row)
  if (!super_bonus_key || !row.date_awarded) return false

  const awarded = row.date_awarded * 1000
  const start = timeOf(superbonus_start_date)
  const isWithin = awarded >= start && awarded <= timeOf(superbonus_end_date)
  return isWithin && start < Date.now() && !hasEnded(row)
}

function superBonusPicture(theme: string | undefined) {
  const { claimItAllSecondary, graphicPointsEarnedImg } = assets.internalAssets
  return readIcon(theme) === 'secondary' ? claimItAllSecondary : graphicPointsEarnedImg
}

function readIcon(theme = '{}'): unknown {
  try {
    return (JSON.parse(theme) as { icon?: unknown } | null)?.icon
  } catch {
    return undefined // The row has no theme then.
  }
}
