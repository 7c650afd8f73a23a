import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { StackNavigatorRoute } from '@/core/navigation/routes'
import { ReportsSummaryNotificationContainer } from '@/reports/notice/ReportsSummaryNotificationContainer'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'
import { Tutorial } from '../tutorial/components/Tutorial'
import { TabButton } from './TabButton'
import { tabs } from './tabs'
import { useTabPress } from './useTabPress'

/** The bar at the bottom of the signed-in app. */
export function TabBar({ state }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const pressTab = useTabPress()
  const focusedRoute = state.routes[state.index].name

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {tabs.map((tab) => (
        <View key={`tab-bar-${tab.route}`} style={styles.cell}>
          <Tutorial host={tab.route} isFocused={tab.route === focusedRoute} style={styles.icon} />
          <TabButton
            tab={tab}
            isFocused={tab.route === focusedRoute}
            onPress={() => pressTab(tab.route)}
          />
          {tab.route === StackNavigatorRoute.Reports && <ReportsSummaryNotificationContainer />}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
    ...elevationShadowStyle(8, appColors.primary_black),
  },
  cell: { flex: 1 },
  icon: { top: rem(10), bottom: rem(26) },
})
