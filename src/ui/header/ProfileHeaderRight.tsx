import { StyleSheet, View } from 'react-native'
import { partLabels } from '../partLabels'
import type { TestLabels } from './HeaderButton'
import { ProfileHeaderRightButtons } from './ProfileHeaderRightButtons'

/** The profile button, for the right side of a header. */
export const ProfileHeaderRight = (labels: TestLabels) => (
  <View {...partLabels(labels, 'headerRight, view', '')} style={styles.row}>
    <ProfileHeaderRightButtons />
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
