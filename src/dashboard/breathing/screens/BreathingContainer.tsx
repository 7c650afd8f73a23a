import { StackActions } from '@react-navigation/core'
import { useCallback, useEffect } from 'react'

import type { ScreenProps } from '@/core/navigation/types'
import { BreathingModal } from './BreathingModal'

export function BreathingContainer({
  navigation,
  route: { key, params },
}: ScreenProps<'Breathing'>) {
  // The user may be on another screen by now, which going back would close instead.
  const close = useCallback(
    () =>
      navigation.dispatch({
        ...StackActions.pop(),
        source: key,
        target: navigation.getState().key,
      }),
    [key, navigation],
  )

  useEffect(() => {
    const timer = setTimeout(close, params.value)
    return () => clearTimeout(timer)
  }, [close, params.value])

  return <BreathingModal exercise={params.id} hideBreathingModal={close} />
}
