import { useLayoutEffect } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { AnimatedStyle } from 'react-native-reanimated'

import { appColors } from '../theme/colors'
import { ToastNotification } from '../toast/ToastNotification'
import { shieldFinger } from '../touch/hastyPresses'
import { ModalWindow } from './ModalWindow'
import { useFade } from './useFade'

type Props = {
  isVisible: boolean
  /** For a screen reader, where no heading gives the modal its name. */
  name?: string
  /** The phone's way back, and a press beside the content unless that does something else. */
  onClose: () => void
  onBackdropPress?: () => void
  /** Called once everything has faded out. */
  onHidden?: () => void
  /** No press answers it unread, and none beside it. */
  isWarning?: boolean
  /** Draws what fades in and out with the style that moves it. */
  children: (fade: AnimatedStyle<ViewStyle>) => ReactNode
}

const takeTouch = () => true

/** Dims the screen, and draws something over it. */
export function Overlay(props: Props) {
  const {
    isVisible,
    name,
    onClose,
    onBackdropPress = onClose,
    onHidden,
    isWarning,
    children,
  } = props
  const { isDrawn, cardStyle, backdropStyle } = useFade(isVisible, onHidden)
  // What lies beneath, such as the next dose, was not meant by whoever goes on pressing.
  useLayoutEffect(() => (isVisible ? shieldFinger : undefined), [isVisible])
  if (!isDrawn) return null

  return (
    <ModalWindow isWarning={isWarning} name={name} onRequestClose={onClose}>
      <View style={styles.screen}>
        <Animated.View
          onResponderRelease={isWarning ? undefined : onBackdropPress}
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
