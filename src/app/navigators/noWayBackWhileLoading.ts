import type { NavigationAction, NavigationState, Router } from '@react-navigation/core'

import { Route } from '@/core/navigation/routes'

/**
 * Going back leads from every screen of the drawer to the tabs, where nobody may be before the
 * user's details have allowed it. The loading screen can't take the back key over: it appears
 * together with the navigation container, whose listener is then the newer one.
 */
export const noWayBackWhileLoading = <
  State extends NavigationState,
  Action extends NavigationAction,
>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    action.type === 'GO_BACK' && state.routes[state.index].name === Route.AuthLoading
      ? null
      : original.getStateForAction(state, action, options),
})
