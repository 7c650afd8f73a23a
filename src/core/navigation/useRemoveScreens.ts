import { CommonActions, useNavigation } from '@react-navigation/core'
import type { NavigationState } from '@react-navigation/core'
import { useCallback } from 'react'

type IsDone = (route: NavigationState['routes'][number]) => boolean

/** Takes screens out of the stack that this one is in, whichever is in front by then. */
export function useRemoveScreens() {
  const navigation = useNavigation()
  return useCallback(
    (isDone: IsDone) => {
      const state = navigation.getState()
      const routes = state?.routes.filter((route) => !isDone(route)) ?? []
      if (!state || !routes.length || routes.length === state.routes.length) return
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }))
    },
    [navigation],
  )
}
