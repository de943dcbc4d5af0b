import type { Reward } from '../../core/models/loyalty/Reward'
import { HorizontalDetailCard } from '../../ui/cards/HorizontalDetailCard'

type Props = { data: Reward; minHeight: number; onPress: () => void }

/** A reward with its price. */
export const UserRewardsCard = ({ data, ...card }: Props) => (
  <HorizontalDetailCard
    data={{
      image: data.image,
      title: data.extra_data?.display_name || data.title,
      description: data.extra_data?.preview_text || data.description,
      num_points: data.num_points,
    }}
    {...card}
  />
)
