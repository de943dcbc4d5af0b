import type { ComponentProps } from 'react'
import { useWindowDimensions } from 'react-native'
import { HorizontalDetailCard } from '../cards/HorizontalDetailCard'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

type Reward = ComponentProps<typeof HorizontalDetailCard>['data']

const mug = { image: 'reward-coffee-mug-square.png', title: 'Coffee mug', num_points: 2500 }

const states: Record<string, Reward[]> = {
  HorizontalDetailCard: [mug, { ...mug, description: 'White, with the lottery’s stars' }],
  'Long texts and large numbers': [
    {
      ...mug,
      title: 'A large coffee mug with a lid that keeps what is in it warm for the whole day',
      description:
        'White, with the lottery’s stars around it, a handle for every hand, and a bottom that doesn’t slide',
      num_points: 1_234_567.25,
      deadline: new Date('2027-12-31T12:00:00Z'),
    },
  ],
  'No picture; a text instead of the price': [
    { ...mug, image: ' ', pointsTitleText: 'ONLY IN STORES' },
  ],
  'Sold out, ended, ending soon': [
    { ...mug, showSoldOutTag: true, category_name: 'Coupons', remaining_coupons: 0 },
    { ...mug, title: 'Spring drawing', bannerRewardEnded: true },
    { ...mug, title: 'Fall drawing', bannerRewardEndingSoon: true, category_name: 'Draw' },
  ],
}

export function RewardCardExamples() {
  const { width } = useWindowDimensions()
  return Object.entries(states).map(([caption, rewards]) => (
    <Example key={caption} caption={caption}>
      {rewards.map((reward, index) => (
        <HorizontalDetailCard
          key={index}
          data={reward}
          width={width - 2 * spacingVariables.hs2}
          onPress={() => {}}
        />
      ))}
    </Example>
  ))
}
