import { CommonActions, useNavigation } from '@react-navigation/core'
import { useEffect } from 'react'

import type { RouteName } from './types'

/**
 * For a screen that opens over one that is done with, such as a form that was just saved: takes that
 * out of the stack, so that no way leads back to it.
 */
export function useDropScreenBeneath(name: RouteName) {
  const navigation = useNavigation()
  useEffect(() => {
    const state = navigation.getState()
    if (!state) return
    const routes = state.routes.filter(
      (route, place) => route.name !== name || place === state.index,
    )
    if (routes.length === state.routes.length) return
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }))
  }, [name, navigation])
}
