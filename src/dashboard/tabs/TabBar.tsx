import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'
import { tabs } from './tabs'
import { useTabPress } from './useTabPress'

/** The bar at the bottom of the signed-in app. */
export function TabBar({ state }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const pressTab = useTabPress()
  const focusedRoute = state.routes[state.index].name

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {tabs.map(({ route, title, Icon }) => {
        const isFocused = route === focusedRoute
        const color = isFocused ? 'primary_purple' : 'background_gray_1'
        return (
          <TouchableOpacity
            key={`tab-bar-${route}`}
            accessibilityRole="button"
            accessibilityState={{ selected: isFocused }}
            activeOpacity={1}
            onPress={() => pressTab(route)}
            style={styles.tab}
            testID={`${title}Tab`}
          >
            <Icon color={appColors[color]} size={rem(24)} />
            <LocalisedText
              verbatim={title}
              color={color}
              font={isFocused ? 'semiBold' : 'regular'}
              style={styles.label}
            />
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: appColors.background_white,
    ...elevationShadowStyle(8, appColors.primary_black),
  },
  tab: { flex: 1, height: rem(60), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: rem(12) },
})
