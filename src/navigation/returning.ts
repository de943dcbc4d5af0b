import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

/** A request for a route that is open further down goes back to it, each time it is made. */
export const returning = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, goingBack(action, state), options),
})

type Target = { name?: string; screen?: string; params?: Target }

function goingBack<Action extends NavigationAction>(action: Action, state: NavigationState) {
  if (action.type !== 'NAVIGATE') return action
  const target = anew(action.payload as Target)
  // The first screen of the rewards is asked for by the name of its component.
  if (target.name === 'RewardsScreen') target.name = 'Rewards'
  // Some stacks have the name of their first screen, which takes the request while it is in view.
  if (target.params?.screen === target.name && isScreenInView(state, target.name)) {
    target.params = target.params?.params
  }
  return { ...action, payload: { ...target, pop: true } }
}

const isScreenInView = ({ type, routes }: NavigationState, name?: string) =>
  type === 'stack' && routes.some((route) => route.name === name && !route.state)

/** Navigators pass over parameters that they know already, even if the player has moved since. */
const anew = (target: Target): Target => ({
  ...target,
  ...(target.params && { params: anew(target.params) }),
})
