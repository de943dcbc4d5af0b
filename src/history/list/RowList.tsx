import { memo, useEffect, useEffectEvent, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Apart } from '../../ui/Apart'
import { LoadingPlaceholder } from '../../ui/lists/Loaded'
import { RefreshControl } from '../../ui/RefreshControl'
import { primaryText } from '../../ui/theme/textColors'
import { useTheme } from '../../ui/theme/useTheme'
import { useCustomeDimensions } from '../../ui/useCustomeDimensions'
import { MoreRows } from './MoreRows'
import type { PagedList } from './useHistoryList'
import { useListEnd } from './useListEnd'

type Props<Row> = {
  list: PagedList<Row>
  emptyText: string
  keyOf?: (row: Row, place: number) => string
  renderRow: (row: Row, place: number) => ReactElement
  /** Stays in view. */
  header?: ReactElement
  /** How far from the end the next rows are due, in heights of the list. */
  endThreshold?: number
}

/** The rows of a list, or what there is instead. Its end brings the next page. */
export const RowList = <Row,>(props: Props<Row>) => (
  // Loaded anew, it begins at its top, and its end counts once more.
  <Rows key={props.list.round} {...props} />
)

function Rows<Row>({ list, emptyText, keyOf, renderRow, header, endThreshold = 0.1 }: Props<Row>) {
  const { rows, loading, more } = list
  const theme = useTheme()
  // A table may be wider than the screen.
  const inScreen = { maxWidth: useCustomeDimensions().width }
  const end = useListEnd(list, endThreshold)

  return (
    <View style={styles.whole} onLayout={end.onFrameLayout}>
      <FlatList
        {...end.ofList}
        data={rows}
        keyExtractor={keyOf ?? ((_, place) => String(place))}
        renderItem={({ item, index }) => (
          <Drawn
            row={item}
            place={index}
            draw={renderRow as DrawRow}
            onDrawn={index === rows.length - 1 ? end.onLastRowDrawn : undefined}
          />
        )}
        ListHeaderComponent={header}
        stickyHeaderIndices={header && [0]}
        ListEmptyComponent={
          <View style={inScreen}>
            <LoadingPlaceholder
              loading={loading}
              emptyText={emptyText}
              emptyText2=""
              failedText={list.failedText}
            />
          </View>
        }
        ListFooterComponent={more && <MoreRows state={more} onRetry={list.showMore} />}
        ListFooterComponentStyle={inScreen}
        refreshControl={
          <RefreshControl
            refreshing={loading.isRefreshing}
            title="Pull to refresh"
            titleColor={primaryText(theme)}
            tintColor={theme.colors.warning}
            onRefresh={loading.reload}
          />
        }
        style={styles.whole}
      />
    </View>
  )
}

type DrawRow = (row: unknown, place: number) => ReactElement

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
