import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'

/** For a screen that leads on to several places: takes it out of its stack once another is in front. */
export function useDropOnceLeft() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isFocused = useIsFocused()
  useEffect(() => {
    const state = navigation.getState()
    if (isFocused || !state) return
    const routes = state.routes.filter((route) => route.key !== key)
    if (routes.length === 0 || routes.length === state.routes.length) return
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }))
  }, [isFocused, key, navigation])
}
