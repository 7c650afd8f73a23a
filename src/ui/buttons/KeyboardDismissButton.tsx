import { useEffect, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import Animated, { FadeOutDown, useAnimatedStyle, withSpring } from 'react-native-reanimated'

import { watchKeyboardHeight } from '@/platform/keyboard'
import { rem } from '../theme/units'
import { PrimaryButton } from './PrimaryButton'

const BOTTOM_NAVIGATION_HEIGHT = 100

type Props = {
  /** The screen ends above the tabs, so the keyboard covers less of it. */
  screenHasBottomNavigation?: boolean
  testID?: string
}

/** A "Done" that rides on the open keyboard and closes it. Place it last in the screen's content. */
export function KeyboardDismissButton({ screenHasBottomNavigation = false, testID }: Props) {
  const [keyboardHeight, setKeyboardHeight] = useState(0)
  useEffect(() => watchKeyboardHeight(setKeyboardHeight), [])

  const bottom = keyboardHeight - (screenHasBottomNavigation ? BOTTOM_NAVIGATION_HEIGHT : 0)
  const riding = useAnimatedStyle(() => ({ bottom: withSpring(bottom, { damping: 50 }) }))

  if (keyboardHeight === 0) return null
  return (
    <Animated.View exiting={FadeOutDown} style={[styles.place, riding]}>
      <PrimaryButton
        title="app.general.done"
        onPress={Keyboard.dismiss}
        testID={testID}
        externalStyles={styles.button}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: rem(10), marginBottom: rem(10), zIndex: 100_000 },
  button: { minWidth: 0, marginTop: 0, paddingHorizontal: rem(30) },
})
