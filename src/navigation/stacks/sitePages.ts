import type { SitePageParams } from '../../foundation/navigation/SitePageParams'
import { closeHeader } from '../../ui/header/headerKinds'
import type { HeaderOptions } from '../../ui/header/customHeader'
import { stackOf } from '../stackOf'
import { webPage } from './webPage'

type Page = {
  /** The name of its one route. */
  screenName: string
  title: string
  initialParams: SitePageParams
  stackOptions?: HeaderOptions
}

/** A page of the lottery's site under a header of its own. */
export const WebviewStackBuilder = ({ screenName, title, initialParams, stackOptions }: Page) =>
  stackOf(() => ({ ...closeHeader(), ...stackOptions, headerMode: 'float' }), {
    [screenName]: { screen: 'CustomWebviewScreen', title, params: initialParams },
  })

/** The key is the site's name for the page. */
const pageStack = (name: string, title: string, key: string, params?: SitePageParams) =>
  WebviewStackBuilder({
    screenName: `${name}WebViewScreen`,
    title,
    initialParams: { ...webPage, key, title, ...params },
  })

const gameStack = (name: string, title = name) =>
  pageStack(name, title, `${name}App`, { showNavigation: false })

export const AboutStack = pageStack('About', 'About', 'About')
export const HelpStack = pageStack('Help', 'Help & FAQ', 'Help')
export const PrivacyStack = pageStack('Privacy', 'Privacy', 'Privacy')
export const PlayResponsiblyStack = pageStack('PlayResponsibly', 'Tenbrook', 'PlayResponsibly', {
  checkVESKWhiteList: true,
})
export const RulesStack = pageStack('Rules', 'Rules & Terms', 'Rules')
export const OnlinePlayStack = pageStack('OnlinePlay', 'How to Play Online', 'OnlinePlay')
export const FenroRewardsStack = pageStack(
  'FenroRewards',
  'How to Play Fenro-Rewards',
  'Fenro-Rewards',
)

export const BrantleStack = gameStack('Brantle')
export const OstrelStack = gameStack('Ostrel')
export const KelvaneStack = gameStack('Kelvane')
export const ZandorStack = gameStack('Zandor')
export const QuilletAppStack = gameStack('Quillet')
export const TrevinStack = gameStack('Trevin', 'Tesmar Trevin')
export const QuarvinStack = gameStack('Quarvin', 'Tesmar Quarvin')

/** Of the menu. */
export const FastPlayStack = pageStack('FastPlay', 'Fast Play Games', 'Fast-PlayApp', {
  showNavigation: false,
  checkVESKWhiteList: true,
})

/** Of the home screen. */
export const FastPlayAppStack = pageStack('FastPlay', 'Fast-Play', 'Fast-PlayApp')
