import type { NavigationAction, NavigationState, Router } from '@react-navigation/core'

/**
 * The drawer keeps its screens mounted, so a questionnaire would open over an earlier one, or in
 * its screen and under its event. Here every navigation puts a fresh screen in the old one's place.
 */
export const oneScreenAtATime = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, type: 'REPLACE' } : action,
      options,
    ),
})
