import type { Action } from './createReducer'
import type { RootState } from './rootReducer'

type Kept<Slice> = 'all' | 'nothing' | { only: (keyof Slice)[] } | { allBut: (keyof Slice)[] }

/** What each slice keeps once a player has signed out: what everybody sees, and what is the phone's. */
const kept: { [Slice in keyof RootState]: Kept<RootState[Slice]> } = {
  address: 'all',
  app: 'all',
  appEvent: 'all',
  appReview: { allBut: ['userID'] },
  // The slice's own resets say what becomes of the tokens and of the remembered route.
  authentication: 'all',
  digitalReveal: 'nothing',
  drawDetail: { allBut: ['entries', 'activeEntries', 'freeEntries', 'giveawayEntries'] },
  draws: { allBut: ['hasGiveawayEntry'] },
  eInstant: 'all',
  entitiesNotifications: 'nothing',
  feature: 'all',
  filterModal: 'all',
  games: 'all',
  history: 'nothing',
  historyPagination: 'nothing',
  homePage: { allBut: ['neoGamesBonuses'] },
  interactiveGames: { allBut: ['playForPointsActivity'] },
  keno: 'all',
  // The page of the reward may lie behind the sign-in, and is where the player comes back to.
  loyalty: { only: ['selectedReward', 'videoUrl'] },
  loyaltyActivities: 'nothing',
  media: 'all',
  optOutPreferences: 'nothing',
  passwordChange: 'nothing',
  poll: 'nothing',
  preferences: 'nothing',
  profile: 'nothing',
  promotionSuperBonus: 'nothing',
  quiz: 'nothing',
  retailersMap: 'all',
  shoppingCartStatus: 'nothing',
  spinner: 'all',
  survey: 'nothing',
  surveyV2: 'nothing',
  ticket: { only: ['fastPlayGamesIds'] },
  updatedNavigation: 'all',
  userRegistration: 'nothing',
  veskPageSession: 'all',
  virtualtour: 'all',
}

export const FORGET_PLAYER = 'store/FORGET_PLAYER' as const

/** The next player must see nothing of the last one. */
export const forgetPlayer = () => ({ type: FORGET_PLAYER })

type Reducer = (state: RootState | undefined, action: Action) => RootState
type Fields = Record<string, unknown>

/** Empties what the table above doesn't keep; every other action goes to the reducer. */
export const forgetful =
  (reducer: Reducer): Reducer =>
  (state, action) => {
    if (action.type !== FORGET_PLAYER || !state) return reducer(state, action)

    const initial = reducer(undefined, action)
    const left = Object.entries(kept).map(([name, keeps]) => {
      const slice = name as keyof RootState
      return [slice, whatIsLeft(state[slice], initial[slice], keeps as Kept<Fields>)]
    })
    return Object.fromEntries(left) as RootState
  }

function whatIsLeft(held: object, initial: object, keeps: Kept<Fields>) {
  if (keeps === 'all') return held
  if (keeps === 'nothing') return initial
  if ('only' in keeps) return { ...initial, ...pick(held, keeps.only) }
  return { ...held, ...pick(initial, keeps.allBut) }
}

const pick = (fields: object, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, (fields as Fields)[name]]))
