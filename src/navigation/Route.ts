import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import type { ScreenName } from './screens'

/** What a route shows, how its header looks and what it hands to its screen. */
export type Route = {
  /** A screen of a subject, or a navigator, which brings its own header. */
  screen: ScreenName | Navigator
  /** What of the loyalty platform the screen needs: during an outage a notice takes its place. */
  needs?: 'gateway' | 'service'
  /** The title of the header, which is empty without one. */
  title?: string
  /** What the screen gets each time; the opener's parameters are laid over them. */
  params?: object
  /** Laid over the options of the stack. */
  options?: StackNavigationOptions | ((opened: { route: OpenRoute }) => StackNavigationOptions)
  /** A route that isn't there can't be opened. */
  isThere?: boolean
}

/** The routes of a navigator. The first is the one that it opens with. */
export type Routes = Readonly<Record<string, Route>>

/** What the routes of a navigator may depend on. */
export type Situation = {
  /** Whether a feature is switched on. */
  has: (feature: string) => boolean
  hasFastPlay: boolean
  /** Whether the player is signed in with the iLottery vendor. */
  isSignedIn: boolean
  /** The navigator's own route in the one around it. */
  route?: OpenRoute
}

export type OpenRoute = { key: string; name: string; params?: object }

export type Navigator = ComponentType & { routes: (situation: Situation) => Routes }
