import type { ComponentType } from 'react'
import { screens as auth } from '../auth/screens'
import { screens as earn } from '../earn/screens'
import type { Screens } from '../foundation/navigation/Screens'
import { screens as games } from '../games/screens'
import { screens as history } from '../history/screens'
import { screens as home } from '../home/screens'
import { screens as ilottery } from '../ilottery/screens'
import { screens as profile } from '../profile/screens'
import { screens as promotions } from '../promotions/screens'
import { screens as rewards } from '../rewards/screens'
import { screens as tickets } from '../tickets/screens'
import { ProfileScreenNavigator } from './tabBar/ProfileScreenNavigator'
import { WinningNumbersScreenNavigator } from './WinningNumbersScreenNavigator'

/** Every screen that a route can show. Each subject lists its own. */
export const screens = {
  ProfileScreenNavigator: () => ProfileScreenNavigator,
  WinningNumbersScreenNavigator: () => WinningNumbersScreenNavigator,
  ...ilottery,
  ...auth,
  ...tickets,
  ...earn,
  ...rewards,
  ...games,
  ...promotions,
  ...home,
  ...history,
  ...profile,
}

export type ScreenName = keyof typeof screens

export const loadScreen = (name: ScreenName) => (screens as Screens)[name]!() as ComponentType
