import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'

export const pageStyles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: VerticalSpacing.m,
    paddingHorizontal: Spacing.xl,
    paddingVertical: VerticalSpacing.l,
  },
})

/** Fills the free height of a question's screen. */
export const ScrollingPage = ({
  isCentred,
  children,
}: PropsWithChildren<{ isCentred?: boolean }>) => (
  <ScrollWithHint contentContainerStyle={[pageStyles.content, isCentred && styles.centred]}>
    {children}
  </ScrollWithHint>
)

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } })
