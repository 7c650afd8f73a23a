import { useIsFocused, useRoute } from '@react-navigation/core'
import { useEffect } from 'react'

import { useRemoveScreens } from './useRemoveScreens'

/** For a screen that leads on to several places: takes it out of its stack once another is in front. */
export function useDropOnceLeft() {
  const removeScreens = useRemoveScreens()
  const { key } = useRoute()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) removeScreens((route) => route.key === key)
  }, [isFocused, key, removeScreens])
}
