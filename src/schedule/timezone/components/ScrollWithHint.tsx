import ArrowDown from 'lucide-react-native/icons/arrow-down'
import { useRef } from 'react'
import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'

const GONE = 0.05

/** A modal's long body, with a button that leads to its end and fades as the end comes near. */
export function ScrollWithHint({ children }: PropsWithChildren) {
  const scrollView = useRef<Animated.ScrollView>(null)
  const offset = useSharedValue(0)
  const contentHeight = useSharedValue(0)
  const visibleHeight = useSharedValue(0)

  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  const fading = useAnimatedStyle(() => {
    const wayToEnd = contentHeight.get() - visibleHeight.get()
    const opacity = wayToEnd > 0 ? 1 - offset.get() / wayToEnd : 0
    // Once invisible it must not take the presses of what lies beneath it.
    return { opacity, display: opacity < GONE ? 'none' : 'flex' }
  })

  return (
    <>
      <Animated.ScrollView
        ref={scrollView}
        onContentSizeChange={(_, height) => contentHeight.set(height)}
        onLayout={({ nativeEvent }) => visibleHeight.set(nativeEvent.layout.height)}
        onScroll={followScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.body}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View style={[styles.corner, fading]}>
        <Pressable
          accessibilityLabel={I18n.t('app.common.accessibility.scrollDown')}
          accessibilityRole="button"
          onPress={() => scrollView.current?.scrollToEnd()}
          style={styles.area}
        >
          <View style={styles.disc}>
            <ArrowDown color={appColors.primary_white} size={rem(20)} />
          </View>
        </Pressable>
      </Animated.View>
    </>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  // Browsers put the focus here when the modal opens, and would frame the whole text.
  body: { outlineStyle: 'solid', outlineWidth: 0 },
  corner: { position: 'absolute', right: rem(8), bottom: rem(8) },
  area: { ...centred, minWidth: 44, minHeight: 44 },
  disc: {
    ...centred,
    ...elevationShadowStyle(4, appColors.primary_black),
    width: rem(36),
    height: rem(36),
    borderRadius: rem(18),
    backgroundColor: appColors.primary_purple,
  },
})
