import { useState } from 'react'
import { Animated } from 'react-native'

import { useGlide } from '../animation/useGlide'
import { ToastCard } from './ToastCard'
import type { Toast } from './toastOverlay'

/** Fades a toast in, and keeps the last one drawn until it has faded out. */
export function FadingToast({ toast }: { toast?: Toast }) {
  const [drawn, setDrawn] = useState(toast)
  if (toast && toast !== drawn) setDrawn(toast)
  const opacity = useGlide(toast ? 1 : 0, { isNative: true, onArrival: () => setDrawn(toast) })

  return (
    <Animated.View needsOffscreenAlphaCompositing pointerEvents="box-none" style={{ opacity }}>
      {drawn && <ToastCard {...drawn} />}
    </Animated.View>
  )
}
