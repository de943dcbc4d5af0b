import type { HistoryDraw } from '../../core/models/history/HistoryDraw'
import { dayOrTBD } from '../dayOrTBD'

/** Brings drawings of one day together, where the first of them stands. */
export function groupByDrawDate(drawings: readonly HistoryDraw[]): HistoryDraw[] {
  const days = new Map<string, HistoryDraw[]>()
  for (const drawing of drawings) {
    const day = dayOrTBD(drawing.draw)
    days.set(day, [...(days.get(day) ?? []), drawing])
  }
  return [...days.values()].flat()
}
