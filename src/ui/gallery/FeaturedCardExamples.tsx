import { useWindowDimensions } from 'react-native'
import { FeaturedCard } from '../cards/FeaturedCard'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { spacingVariables } from '../theme/variables'
import { Example } from './Example'

const activity = { image: 'activity-lucky-quiz.png', title: 'The Lucky Quiz' }

export function FeaturedCardExamples() {
  const { width } = useWindowDimensions()
  const imageWidth = width - 2 * spacingVariables.hs2
  const doNothing = () => {}

  return (
    <>
      <Example caption="FeaturedCard: points, and with a bonus">
        <FeaturedCard data={{ ...activity, imageWidth, points: 1 }} onPress={doNothing} />
        <FeaturedCard
          data={{ ...activity, imageWidth, points: 1_000_000, bonusPoints: 2_500_000 }}
          displayBonusPoints
          onPress={doNothing}
        />
      </Example>
      <Example caption="FeaturedCard: every line, all of them long">
        <FeaturedCard
          data={{
            image: 'reward-weekend-trip.png',
            imageWidth,
            title: 'A weekend for two at the lakes, with breakfast and a boat',
            description: 'Two nights in a room that looks over the water, whatever the weather',
            redeemPointsText: 'REDEEM FOR: 1,250,000 POINTS ',
            previewText: 'Answer five questions about the lakes, and find out what you know',
            isBonus: true,
          }}
          badge={{ text: 'New' }}
          onPress={doNothing}
        />
      </Example>
      <Example caption="FeaturedCard: no picture; the picture alone, and as a video">
        <FeaturedCard data={{ imageWidth, title: 'No picture' }} />
        <FeaturedCard
          data={{ ...activity, imageWidth }}
          disableCardContent
          roundedImage
          bonusBadge={{ multiline: true, multilineText: [{ text: 'Bonus' }, { text: '+500' }] }}
          cornerIcon={{
            triangleType: 'up-left',
            trianglePosition: { top: 0, left: 0 },
            icon: CustomIconTypes.earn,
          }}
          onPress={doNothing}
        />
        <FeaturedCard
          data={{ ...activity, imageWidth, preview_url: 'https://orvale.test/quiz.mp4' }}
          disableCardContent
          roundedImage
          onPress={doNothing}
        />
      </Example>
    </>
  )
}
