import { i18n, translate } from '../../foundation/strings/i18n'
import { Button } from '../../ui/Button'
import { PromotionDetailScreenUtil } from '../details/PromotionDetailScreenUtil'

type Props = {
  promotionEnded: boolean
  comingSoon: boolean
  isRestricted: boolean
  hasEntered: boolean
  isBusy: boolean
  onPress: () => void
}

/** Enters a giveaway. Disabled if the player can't enter. */
export function GiveawayButton({ promotionEnded, comingSoon, hasEntered, ...props }: Props) {
  const isDisabled = comingSoon || promotionEnded || hasEntered || props.isRestricted
  const { getDisabledButtonText } = PromotionDetailScreenUtil

  return (
    <Button disabled={isDisabled} busy={props.isBusy} onPress={props.onPress}>
      {isDisabled
        ? getDisabledButtonText(comingSoon, hasEntered, translate)
        : i18n.t('drawDetails.enterGiveawayText')}
    </Button>
  )
}
