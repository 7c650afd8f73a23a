import ArrowDown from 'lucide-react-native/icons/arrow-down'
import { useRef, useState } from 'react'
import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useMeasuredHeight } from '@/ui/hooks/useMeasuredHeight'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

const WORTH_A_HINT = 40
const FOUND_THE_WAY = 50

/** Scrolls the body of a modal, and points down while the user may not know that there is more. */
export function HintedScrollView({ children }: PropsWithChildren) {
  const scrollRef = useRef<ScrollView>(null)
  const [frameHeight, measureFrame] = useMeasuredHeight()
  const [contentHeight, setContentHeight] = useState(0)
  const [hasScrolled, setHasScrolled] = useState(false)
  const isScrollButtonVisible =
    frameHeight > 0 && contentHeight - frameHeight > WORTH_A_HINT && !hasScrolled

  const noteRest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setHasScrolled(nativeEvent.contentOffset.y > FOUND_THE_WAY)
  const scrollToBottom = () => {
    scrollRef.current?.scrollToEnd()
    setHasScrolled(true)
  }

  return (
    <>
      <ScrollView
        ref={scrollRef}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        onLayout={measureFrame}
        onMomentumScrollEnd={noteRest}
        onScrollEndDrag={noteRest}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      {isScrollButtonVisible && (
        <TouchableOpacity
          accessibilityLabel={I18n.t('app.logs.logSymptomModal.scrollDown')}
          accessibilityRole="button"
          onPress={scrollToBottom}
          style={styles.button}
        >
          <ArrowDown color={appColors.primary_white} size={24} />
        </TouchableOpacity>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: Spacing.s,
    bottom: vrem(36),
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.primary_purple,
    borderRadius: 22,
  },
})
