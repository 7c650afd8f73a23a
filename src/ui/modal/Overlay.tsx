import { useEffect, useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { AnimatedStyle } from 'react-native-reanimated'

import { appColors } from '../theme/colors'
import { ToastNotification } from '../toast/ToastNotification'
import { ModalWindow } from './ModalWindow'
import { MODAL_FADE_TIME, useFade } from './useFade'

type Props = {
  isVisible: boolean
  /** A press beside the content, or the phone's way back. */
  onBackdropPress: () => void
  /** Called once everything has faded out. */
  onHidden?: () => void
  /** Draws what fades in and out with the style that moves it. */
  children: (fade: AnimatedStyle<ViewStyle>) => ReactNode
}

const takeTouch = () => true

/** The second press of a double tap falls on what the first has opened, and is no answer to it. */
function useIsTooSoon(isVisible: boolean) {
  const shownAt = useRef(0)
  useEffect(() => {
    if (isVisible) shownAt.current = Date.now()
  }, [isVisible])
  return () => Date.now() - shownAt.current < MODAL_FADE_TIME
}

/** Dims the screen, and draws something over it. */
export function Overlay({ isVisible, onBackdropPress, onHidden, children }: Props) {
  const { isDrawn, cardStyle, backdropStyle } = useFade(isVisible, onHidden)
  const isTooSoon = useIsTooSoon(isVisible)
  if (!isDrawn) return null

  return (
    <ModalWindow onRequestClose={onBackdropPress}>
      <View onStartShouldSetResponderCapture={isTooSoon} style={styles.screen}>
        <Animated.View
          onResponderRelease={onBackdropPress}
          onStartShouldSetResponder={takeTouch}
          style={[styles.backdrop, backdropStyle]}
        />
        {children(cardStyle)}
      </View>
      <ToastNotification />
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: appColors.background_black,
    // Gives it a layer of its own: Chromium paints it twice below what moves.
    backfaceVisibility: 'hidden',
  },
})
