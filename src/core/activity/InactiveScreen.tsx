import { useEffect } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'

import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { Logo } from '@/ui/pictures/Logo'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

/** Hides the app, its modals too, in the overview of open apps and while a call comes in. */
export function InactiveScreen() {
  useEffect(() => {
    animateNextLayout()
  }, [])

  return (
    <FullWindowOverlay>
      <View style={styles.cover}>
        <StatusBar barStyle="light-content" />
        <View style={styles.disc}>
          <Logo size={rem(112)} />
        </View>
      </View>
    </FullWindowOverlay>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_purple_4,
  },
  disc: {
    padding: rem(24),
    borderRadius: rem(80),
    backgroundColor: appColors.background_white,
  },
})
