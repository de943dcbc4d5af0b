import { useAppSelector } from '../../store/hooks'
import { CardCarousel } from './CardCarousel'
import { PromotionCard } from './PromotionCard'
import { useOpenAdvertisement } from './useOpenAdvertisement'

/** The lottery's advertisements. */
export function FeaturedCardSection() {
  const advertisements = useAppSelector(({ media }) => media.advertisements)
  const openAdvertisement = useOpenAdvertisement()

  return (
    <CardCarousel items={advertisements} margin={24} keyOf={({ id }) => id}>
      {(advertisement) => (
        <PromotionCard
          data={{
            image: advertisement.imageUrl,
            title: advertisement.title,
            btnText: advertisement.buttonText,
          }}
          onPress={advertisement.buttonUrl ? () => openAdvertisement(advertisement) : undefined}
        />
      )}
    </CardCarousel>
  )
}
