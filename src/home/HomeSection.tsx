import { memo } from 'react'
import { i18n } from '../foundation/strings/i18n'
import type { HomeSectionProps } from './listSections'
import { DigitalInstants } from './sections/DigitalInstants'
import { DrawGames } from './sections/DrawGames'
import { DrawsSection } from './sections/DrawsSection'
import { EarnRewardsSection } from './sections/EarnRewardsSection'
import { FastPlayJackpot } from './sections/FastPlayJackpot'
import { FeaturedCardSection } from './sections/FeaturedCardSection'
import { FeaturedGamesSection } from './sections/FeaturedGamesSection'
import { FeaturedSection } from './sections/FeaturedSection'
import { ScratchOffs } from './sections/ScratchOffs'

/** Renders a section by its name. Sections select their data themselves, to render less often. */
export const HomeSection = memo(function HomeSection({ name, title: key }: HomeSectionProps) {
  const title = key ? i18n.t(key) : ''

  switch (name) {
    case 'advertisements':
      return <FeaturedCardSection />
    case 'eInstants':
      return <DigitalInstants />
    case 'drawGames':
      return <DrawGames />
    case 'onlineGames':
      return <FeaturedGamesSection title={title} />
    case 'fastPlay':
      return <FastPlayJackpot />
    case 'scratchOffs':
      return <ScratchOffs />
    case 'earn':
      return <EarnRewardsSection title={title} />
    case 'rewards':
      return <FeaturedSection title={title} />
    case 'promotions':
      return <DrawsSection title={title} />
  }
})
