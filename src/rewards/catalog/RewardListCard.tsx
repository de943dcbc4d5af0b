import type { Reward } from '../../core/models/loyalty/Reward'
import { constants } from '../../foundation/config/constants'
import { i18n } from '../../foundation/strings/i18n'
import type { CornerIconProps } from '../../ui/cards/CornerIcon'
import { HorizontalDetailCard } from '../../ui/cards/HorizontalDetailCard'
import { CustomIconTypes } from '../../ui/icons/CustomIconTypes'
import { useTheme } from '../../ui/theme/useTheme'
import { sizeVariables } from '../../ui/theme/variables'

type Props = {
  reward: Reward
  categoryName: string
  width: number
  onPress?: () => void
}

export function RewardListCard({ reward, categoryName, width, onPress }: Props) {
  const { colors } = useTheme()
  const { isInformationOnly, extra_data } = reward
  const { reward: color, rewardContrast } = colors.cornerColors
  const showSoldOutTag = constants.REWARDS_SHOW_SOLD_OUT_TAG
  const isSoldOut =
    showSoldOutTag &&
    ['Coupons', 'External'].includes(categoryName) &&
    reward.remaining_coupons === 0

  const corner: CornerIconProps = isInformationOnly
    ? { triangleBackgroundColor: colors.white, cornerImage: 'didYouKnowStar' }
    : {
        triangleBackgroundColor: isSoldOut ? colors.disabledColor : color,
        icon: CustomIconTypes.rewards,
        iconSize: sizeVariables.iconSizeDefault,
        contentColor: isSoldOut ? colors.disabledContrast : rewardContrast,
      }

  return (
    <HorizontalDetailCard
      data={{
        image: reward.image,
        title: extra_data?.display_name || reward.title,
        num_points: reward.num_points,
        pointsTitleText: isInformationOnly
          ? i18n.t('informationOnlyTile.didYouKnow').toUpperCase()
          : undefined,
        remaining_coupons: reward.remaining_coupons ?? undefined,
        description: isInformationOnly ? undefined : extra_data?.preview_text || reward.description,
        showSoldOutTag,
        category_name: categoryName,
        icon: { triangleType: 'up-left', trianglePosition: { top: 0, left: 0 }, ...corner },
      }}
      width={width}
      onPress={onPress}
    />
  )
}
