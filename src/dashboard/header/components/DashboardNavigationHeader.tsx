/*
 * Draws the bar at the top of Home: menu button and title stay in place, while a white ground
 * fades in behind them. The scroll offset y is reduced to a 0 or 1 in toggle, and the opacity of
 * the ground follows that number. The bar lies over the list and pads itself by the top inset, to
 * keep its row below the status bar.
 */
import { StatusBar, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HeaderLeftButton } from '@/core/navigation/header/HeaderLeftButton'
import { HeaderTitleContainer } from '@/core/navigation/header/HeaderTitleContainer'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { HEADER_IMAGE_HEIGHT, HEADER_SIZE } from '../sizes'

const fading = { duration: 150 }

/** The title and the menu button. They get a ground of their own once the picture has gone. */
export function DashboardNavigationHeader({ y }: { y: SharedValue<number> }) {
  const { top } = useSafeAreaInsets()
  const headerHeight = top + HEADER_SIZE
  // The ground appears once the bottom of the picture has passed the bottom of the bar. If the
  // picture were 270 high and the bar 100 with its inset, that would be at any y above 170; at
  // exactly 170 it is still 0.
  const toggle = useDerivedValue(() => (y.value > HEADER_IMAGE_HEIGHT - headerHeight ? 1 : 0))
  // As toggle only changes when the limit is crossed, the fade of 150 ms starts then and not anew
  // on each step of the scroll.
  const appearing = useAnimatedStyle(() => ({ opacity: withTiming(toggle.value, fading) }))

  return (
    <View style={[styles.bar, { paddingTop: top }]} testID="homeScreenNavigationHeader">
      <StatusBar barStyle="dark-content" />
      <Animated.View style={[styles.ground, appearing]} testID="homeScreenNavigationHeaderGround" />
      <View style={styles.row}>
        <View style={styles.menu}>
          <HeaderLeftButton isButtonMenu />
        </View>
        <HeaderTitleContainer title="app.dashboard.homePage.header" />
      </View>
    </View>
  )
}

/**
 * The menu button is absolute, so it takes no room from the title, and its zIndex keeps it above
 * the title that is drawn after it.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 2, width: '100%' },
  ground: {
    ...StyleSheet.absoluteFill,
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  row: { height: HEADER_SIZE, justifyContent: 'center', marginHorizontal: rem(15) },
  menu: { position: 'absolute', zIndex: 1 },
})
