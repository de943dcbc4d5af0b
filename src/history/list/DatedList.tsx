import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacingVariables } from '../../ui/theme/variables'
import { DateBand } from './DateBand'
import { RowList } from './RowList'
import type { PagedList } from './useHistoryList'

type Props<Row> = {
  list: PagedList<Row>
  emptyText: string
  /** Rows that follow each other with the same one stand below one header. */
  dayOf: (row: Row) => unknown
  /** What the header says, by its first row. */
  dateOf: (row: Row) => string | null | undefined
  keyOf?: (row: Row, place: number) => string
  renderRow: (row: Row) => ReactElement
  endThreshold?: number
}

/** A list of the history, below headers with dates. */
export function DatedList<Row>({ dayOf, dateOf, renderRow, ...props }: Props<Row>) {
  const { rows } = props.list
  const isFirstOfDay = (row: Row, place: number) => {
    const before = rows[place - 1]
    return before === undefined || dayOf(before) !== dayOf(row)
  }
  return (
    <RowList
      {...props}
      renderRow={(row, place) => (
        <>
          {isFirstOfDay(row, place) && <DateBand date={dateOf(row)} />}
          <View style={styles.row}>{renderRow(row)}</View>
        </>
      )}
    />
  )
}

const { vs1, hs2 } = spacingVariables

const styles = StyleSheet.create({ row: { paddingVertical: vs1, paddingHorizontal: hs2 } })
