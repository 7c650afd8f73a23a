import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { ScrollDownButton } from './ScrollDownButton'
import { useCustomQuestionnaireScrollIndicator } from './useCustomQuestionnaireScrollIndicator'

export const pageStyles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: VerticalSpacing.m,
    paddingHorizontal: Spacing.xl,
    paddingVertical: VerticalSpacing.l,
  },
})

/** Fills the free height, and shows an arrow while there is more below. */
export function ScrollingPage({ isCentred, children }: PropsWithChildren<{ isCentred?: boolean }>) {
  const { scrollView, scrollHandlers, scrollToEnd, showScrollDownIndicator } =
    useCustomQuestionnaireScrollIndicator()
  return (
    <View style={styles.frame}>
      <ScrollView
        ref={scrollView}
        {...scrollHandlers}
        contentContainerStyle={[pageStyles.content, isCentred && styles.centred]}
      >
        {children}
      </ScrollView>
      {showScrollDownIndicator && <ScrollDownButton onPress={scrollToEnd} />}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 }, centred: { justifyContent: 'center' } })
