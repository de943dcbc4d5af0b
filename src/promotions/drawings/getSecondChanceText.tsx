import { StyleSheet } from 'react-native'
import { Text } from '../../ui/Text'
import { withApostrophes } from '../../ui/texts/withApostrophes'

/** What the row of a drawing says: its name, and from when to when it takes entries. */
export const getSecondChanceText = (
  shortName: string | undefined,
  drawId: number,
  start: string,
  end: string,
  prefix = '',
) => (
  <>
    <Text
      testID={`${prefix}${drawId} draw shortName, text`}
      variant="body1"
      tone="primary"
      numberOfLines={2}
      ellipsizeMode="tail"
    >
      {withApostrophes(shortName)}
    </Text>
    <Text
      testID={`${prefix}${drawId} draw duration, text`}
      variant="body2"
      tone="secondary"
      numberOfLines={1}
      ellipsizeMode="tail"
      style={styles.duration}
    >
      {`${start} to ${end}`}
    </Text>
  </>
)

// The period may lack room beside a short name.
const styles = StyleSheet.create({ duration: { flexShrink: 1 } })
