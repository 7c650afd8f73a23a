import { memo } from 'react'
import type { ComponentType } from 'react'
import { Platform, StyleSheet, TouchableOpacity, View } from 'react-native'

import { ChatbotPulsingDot } from '@/chatbot/bubble/ChatbotPulsingDot'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import type { Tab, TabRoute } from '@/core/navigation/tabs'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { ScheduleBadge } from './ScheduleBadge'

/** What lies over the corner of a tab's icon; each knows when it has something to show. */
const marks: Partial<Record<TabRoute, ComponentType>> = {
  [StackNavigatorRoute.Dashboard]: ChatbotPulsingDot,
  [StackNavigatorRoute.Schedule]: ScheduleBadge,
}

// VoiceOver knows no tabs, and would call one nothing at all.
const ROLE = Platform.OS === 'ios' ? 'button' : 'tab'

// Beyond it the longest title would not fit into its fifth of the screen.
const MAX_GROWTH = 1.3

type Props = { tab: Tab; isFocused: boolean; onPress: (route: TabRoute) => void }

export const TabButton = memo(function TabButton({ tab, isFocused, onPress }: Props) {
  const { route, title, Icon, testID } = tab
  const color = isFocused ? 'primary_purple' : 'background_gray_1'
  const Mark = marks[route]
  return (
    <TouchableOpacity
      role={ROLE}
      aria-selected={isFocused}
      activeOpacity={1}
      onPress={() => onPress(route)}
      style={styles.tab}
      testID={testID}
    >
      <LocalisedText
        translationKey={title}
        color={color}
        font={isFocused ? 'semiBold' : 'regular'}
        maxFontSizeMultiplier={MAX_GROWTH}
        style={styles.label}
      />
      <View>
        <Icon color={appColors[color]} size={rem(24)} />
        {Mark && <Mark />}
      </View>
    </TouchableOpacity>
  )
})

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    // Its title is read first, and what the mark says after it.
    flexDirection: 'column-reverse',
    height: rem(60),
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(2),
  },
  label: { fontSize: rem(12) },
})
