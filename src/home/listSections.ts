import { homeSections, type HomeSectionName } from '../store/slices/homePage'

export type HomeSection = {
  name: HomeSectionName
  /** The key of the section's title. Sections that the games tab has, too, bring their own. */
  title?: Title
}

type Facts = {
  /** The names of the features that are on. */
  flags: readonly string[]
  /** The sections that have something to show. */
  filled: readonly HomeSectionName[]
  /** The sections that nobody waits for any longer. */
  settled: readonly HomeSectionName[]
}

/**
 * What the home screen shows, from top to bottom. A section waits for its own answers and for those
 * above it, so that nothing moves that is on the screen already.
 */
export function listSections({ flags, filled, settled }: Facts): HomeSection[] {
  const has: Has = (flag) => flags.includes(flag)
  const offered = homeSections.filter((name) => conditions[name]?.(has) ?? true)
  const firstSilent = offered.findIndex((name) => !settled.includes(name))
  const ready = firstSilent < 0 ? offered : offered.slice(0, firstSilent)

  const isFilled = (name: HomeSectionName) => filled.includes(name)
  // The fast-play card leads to the games even without a jackpot, but that alone makes no page.
  const isShown = (name: HomeSectionName) =>
    isFilled(name) || (name === 'fastPlay' && ready.some(isFilled))
  return ready.filter(isShown).map((name) => ({ name, title: titles[name]?.(has) }))
}

type Has = (flag: string) => boolean

type ByName<Value> = Partial<Record<HomeSectionName, (has: Has) => Value>>

const conditions: ByName<boolean> = {
  drawGames: (has) => has('DRAW_GAMES'),
  onlineGames: (has) => !has('HOME_PAGE_V2'),
  fastPlay: (has) => has('EINSTANT_FAST_PLAY_GAMES'),
  scratchOffs: (has) => has('EINSTANT_SCRATCH_OFFS') || has('EINSTANT_SCRATCH_OFFS_V2'),
  earn: (has) => has('HOME_PAGE_V2'),
}

type Title =
  | 'home.onlineGamesSectionTitle'
  | 'home.earnActivity'
  | `home.${'' | 'eInstant.'}${'rewards' | 'secondChance'}SectionTitle`

const titles: ByName<Title> = {
  onlineGames: () => 'home.onlineGamesSectionTitle',
  earn: () => 'home.earnActivity',
  rewards: (has) =>
    has('EINSTANT_MENU') ? 'home.eInstant.rewardsSectionTitle' : 'home.rewardsSectionTitle',
  promotions: (has) =>
    has('EINSTANT_MENU')
      ? 'home.eInstant.secondChanceSectionTitle'
      : 'home.secondChanceSectionTitle',
}
