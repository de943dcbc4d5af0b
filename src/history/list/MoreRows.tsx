import { StyleSheet, View } from 'react-native'
import { AnimatedLoading } from '../../ui/AnimatedLoading'
import { Button } from '../../ui/Button'
import { Text } from '../../ui/Text'
import type { PagedList } from './useHistoryList'

type Props = { state: NonNullable<PagedList<unknown>['more']>; onRetry: () => void }

/** Stands below the last row, while more are to come. */
export function MoreRows({ state, onRetry }: Props) {
  return (
    <View style={styles.more}>
      {state === 'loading' && <AnimatedLoading />}
      {state === 'failed' && (
        <>
          <Text role="status" variant="caption" tone="secondary">
            Whoops, something went wrong...
          </Text>
          <Button size="text" onPress={onRetry}>
            Load more
          </Button>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // The height is fixed: a growing list tells its end anew, and would try a failed page for ever.
  more: { height: 72, alignItems: 'center', justifyContent: 'center' },
})
