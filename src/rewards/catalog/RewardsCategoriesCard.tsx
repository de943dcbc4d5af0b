import { StyleSheet, View } from 'react-native'
import type { RewardCategory } from '../../core/models/loyalty/RewardCategory'
import { BaseCard } from '../../ui/BaseCard'
import { Text } from '../../ui/Text'

type Props = { data: RewardCategory; onPress: () => void }

/** A button that leads to the rewards of a category. */
export const RewardsCategoriesCard = ({ data: { name }, onPress }: Props) => (
  <BaseCard style={styles.card} onPress={onPress}>
    <View style={styles.content}>
      <Text variant="body2" tone="primary">{` ${name} `}</Text>
    </View>
  </BaseCard>
)

const chipHeight = 44

const styles = StyleSheet.create({
  card: { borderRadius: chipHeight / 2 },
  content: { minHeight: chipHeight, justifyContent: 'center', paddingHorizontal: 12 },
})
