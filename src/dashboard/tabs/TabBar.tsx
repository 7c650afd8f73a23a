import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { StackNavigatorRoute } from '@/core/navigation/routes'
import { tabs } from '@/core/navigation/tabs'
import { ReportsSummaryNotificationContainer } from '@/reports/notice/ReportsSummaryNotificationContainer'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'
import { Tutorial } from '../tutorial/components/Tutorial'
import { TabButton } from './TabButton'
import { useTabPress } from './useTabPress'

/** The bar at the bottom of the signed-in app. */
export function TabBar({ state }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const pressTab = useTabPress()
  const focusedRoute = state.routes[state.index].name

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <View style={[styles.row, styles.messages, { bottom }]}>
        {tabs.map(({ route }) => (
          <View key={route} style={styles.cell}>
            <Tutorial host={route} isFocused={route === focusedRoute} style={styles.icon} />
            {route === StackNavigatorRoute.Reports && <ReportsSummaryNotificationContainer />}
          </View>
        ))}
      </View>
      <View role="tablist" style={styles.row}>
        {tabs.map((tab) => (
          <TabButton
            key={tab.route}
            tab={tab}
            isFocused={tab.route === focusedRoute}
            onPress={pressTab}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
    ...elevationShadowStyle(8, appColors.primary_black),
  },
  row: { flexDirection: 'row' },
  // They point at the tabs from outside their list, in which a screen reader expects tabs alone.
  messages: { position: 'absolute', top: 0, left: 0, right: 0 },
  cell: { flex: 1 },
  icon: { top: rem(10), bottom: rem(26) },
})
