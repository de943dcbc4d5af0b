import { memo, useEffect, useEffectEvent, type ReactNode } from 'react'
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native'
import { Apart } from '../Apart'
import { NextPageFooter } from './NextPageFooter'
import { useListEnd } from './useListEnd'
import type { NextPage } from './useNextPage'

type Props<Row> = Omit<FlatListProps<Row>, 'data' | 'renderItem' | 'onEndReachedThreshold'> & {
  rows: readonly Row[]
  renderRow: (row: Row, place: number) => ReactNode
  /** Absent when all rows are there. */
  nextPage?: NextPage
  /** The caption of the button that loads a page once more. */
  caption?: string
  /** How far from the end the next page is due, in heights of the list. */
  endThreshold?: number
}

/** A list whose end brings its next page. */
export function GrowingList<Row>({
  rows,
  renderRow,
  nextPage,
  caption = 'Load more',
  endThreshold = 0.1,
  ...list
}: Props<Row>) {
  const end = useListEnd(rows.length, endThreshold, nextPage?.loadNext)

  return (
    <View style={styles.whole} onLayout={end.onFrameLayout}>
      <FlatList
        {...list}
        {...end.ofList}
        data={rows}
        renderItem={({ item, index }) => (
          <Drawn
            row={item}
            place={index}
            draw={renderRow as DrawRow}
            onDrawn={index === rows.length - 1 ? end.onLastRowDrawn : undefined}
          />
        )}
        ListFooterComponent={
          nextPage?.state && <NextPageFooter nextPage={nextPage} caption={caption} />
        }
        style={styles.whole}
      />
    </View>
  )
}

type DrawRow = (row: unknown, place: number) => ReactNode

type DrawnProps = {
  row: unknown
  place: number
  draw: DrawRow
  /** Hears of the last row. */
  onDrawn?: () => void
}

/** Scrolling draws the list anew many times, but no row that is there already. */
const Drawn = memo(function DrawnRow({ row, place, draw, onDrawn }: DrawnProps) {
  const isLast = onDrawn !== undefined
  const tell = useEffectEvent(() => onDrawn?.())
  useEffect(() => {
    if (isLast) tell()
  }, [isLast])

  return <Apart source={row}>{() => draw(row, place)}</Apart>
})

const styles = StyleSheet.create({ whole: { flex: 1 } })
