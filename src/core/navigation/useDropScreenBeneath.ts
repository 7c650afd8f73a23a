import { useRoute } from '@react-navigation/core'
import { useEffect } from 'react'

import type { RouteName } from './types'
import { useRemoveScreens } from './useRemoveScreens'

/**
 * For a screen that opens over one that is done with, such as a form that was just saved: takes that
 * out of the stack, so that no way leads back to it.
 */
export function useDropScreenBeneath(name: RouteName) {
  const removeScreens = useRemoveScreens()
  const { key } = useRoute()
  useEffect(() => {
    removeScreens((route) => route.name === name && route.key !== key)
  }, [key, name, removeScreens])
}
