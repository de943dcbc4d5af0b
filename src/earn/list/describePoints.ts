import { getPtsUnit, toPointsFormat } from '../../foundation/formats/numbers'
import type { ListItem } from './ListItemCard'

type Caption = { prefix: string; regularPoints?: number; text: string }

/** Returns the text about the points on an activity's card in the grid. */
export function describePoints(
  { points = 0, isPlayForFunOnly, isInformationOnly }: Partial<ListItem>,
  bonusPoints = 0,
): Caption {
  const withUnit = (value: number) => `${toPointsFormat(value)} ${getPtsUnit(value).toUpperCase()}`

  if (bonusPoints > 0 && points > 0) {
    return { prefix: 'EARN: ', regularPoints: points, text: withUnit(bonusPoints) }
  }
  if (isPlayForFunOnly) return { prefix: '', text: 'EARN 0 PTS' }
  if (points > 0) return { prefix: 'EARN: ', text: withUnit(points) }
  if (isInformationOnly) return { prefix: '', text: 'DID YOU KNOW!' }
  return { prefix: '', text: 'EARN PTS' }
}
