import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

/** A request for a route that is open further down goes back to it, each time it is made. */
export const returning = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, goingBack(action), options),
})

type Target = { name?: string; params?: Target }

const goingBack = <Action extends NavigationAction>(action: Action): Action => {
  if (action.type !== 'NAVIGATE') return action
  const target = anew(action.payload as Target)
  // The first screen of the rewards is asked for by the name of its component.
  if (target.name === 'RewardsScreen') target.name = 'Rewards'
  return { ...action, payload: { ...target, pop: true } }
}

/** Navigators pass over parameters that they know already, even if the player has moved since. */
const anew = (target: Target): Target => ({
  ...target,
  ...(target.params && { params: anew(target.params) }),
})
