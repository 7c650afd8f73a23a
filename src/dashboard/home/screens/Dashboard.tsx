import { useHeaderHeight } from '@react-navigation/elements'
import { useCallback, useRef } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import type { ScrollView } from 'react-native'
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import { getUserRole } from '@/accounts/user/selectors'
import { ChatBubbleContainer } from '@/chatbot/bubble/ChatBubbleContainer'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { HeaderGround } from '@/core/navigation/header/HeaderGround'
import { getCurrentLocale } from '@/i18n/selectors'
import { Sight } from '@/ui/scroll/Sight'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { DashboardHeaderCoverContainer } from '../../header/components/DashboardHeaderCoverContainer'
import { HEADER_IMAGE_HEIGHT } from '../../header/sizes'
import { AwaitedAccount } from '../components/AwaitedAccount'
import { HomeCards } from '../components/HomeCards'
import { useFocusRefresh } from '../useFocusRefresh'

const NEAR_THE_TOP = rem(100)

/** The day at a glance, below a greeting that folds away with the scroll. */
export function Dashboard() {
  useScreenTracking('Dashboard')
  useFocusRefresh()
  const role = useSelector(getUserRole)
  const locale = useSelector(getCurrentLocale)
  const headerHeight = useHeaderHeight()
  const list = useRef<ScrollView>(null)
  const coveredHeight = useSharedValue(0)
  const clearOfBubble = useAnimatedStyle(() => ({ height: coveredHeight.get() }))
  const getCovered = useCallback(
    () => ({ top: headerHeight, bottom: coveredHeight.get() }),
    [headerHeight, coveredHeight],
  )
  const y = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    y.set(contentOffset.y)
  })
  const hideContactUs = useDerivedValue<number>(() => (y.get() > NEAR_THE_TOP ? 1 : 0))

  if (!role) return <AwaitedAccount />
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <HeaderGround
        appearsAt={HEADER_IMAGE_HEIGHT - headerHeight}
        height={headerHeight}
        testID="homeScreenNavigationHeaderGround"
        y={y}
      />
      <DashboardHeaderCoverContainer key={locale} y={y} />
      <Sight getCovered={getCovered} scroll={list}>
        <Animated.ScrollView
          ref={list}
          contentContainerStyle={styles.content}
          onScroll={followScroll}
          scrollEventThrottle={1}
          testID="homeScreen"
        >
          <HomeCards />
          <Animated.View style={clearOfBubble} />
        </Animated.ScrollView>
      </Sight>
      <ChatBubbleContainer coveredHeight={coveredHeight} hideContactUs={hideContactUs} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: appColors.background_white },
  content: { paddingTop: HEADER_IMAGE_HEIGHT },
})
