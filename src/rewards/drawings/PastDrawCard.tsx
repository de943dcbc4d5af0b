import { StyleSheet, View } from 'react-native'
import type { Reward } from '../../core/models/loyalty/Reward'
import type { Draw } from '../../core/models/promotions/Draw'
import { HorizontalListCard } from '../../ui/cards/HorizontalListCard'
import { PointsText } from '../../ui/cards/PointsText'
import { Text } from '../../ui/Text'
import { emptyLine } from '../../ui/texts/emptyLine'
import { htmlToText } from '../../ui/texts/htmlToText'
import { spacingVariables } from '../../ui/theme/variables'
import { useCustomeDimensions } from '../../ui/useCustomeDimensions'

type Props = {
  draw: Draw
  /** The reward through which players enter the drawing. */
  reward?: Reward
  /** Set until it is known whether the reward has a better description. */
  hidesDescription: boolean
  onPress: () => void
}

/** A drawing as a row of the list. */
export function PastDrawCard({ draw, reward, hidesDescription, onPress }: Props) {
  const { width } = useCustomeDimensions()
  const description = reward?.extra_data?.preview_text || htmlToText(draw.description ?? '')

  return (
    <HorizontalListCard
      data={{ image: draw.drawPosImage }}
      width={width - 2 * spacingVariables.hs2}
      accessibilityLabel={draw.name}
      onPress={onPress}
    >
      <View style={styles.details}>
        <PointsText
          title={draw.name}
          num_points={reward?.num_points}
          pointsTitleText={reward ? undefined : emptyLine}
        />
        <Text variant="body2Bold" tone="primary" numberOfLines={1} style={styles.name}>
          {draw.name}
        </Text>
        <Text variant="body2" tone="secondary" numberOfLines={2}>
          {hidesDescription ? `${emptyLine}\n${emptyLine}` : description}
        </Text>
      </View>
    </HorizontalListCard>
  )
}

const styles = StyleSheet.create({
  details: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: spacingVariables.vs1,
    paddingHorizontal: spacingVariables.hs2,
  },
  name: { fontWeight: 'bold' },
})
