/*
 * Provides the screen frame and the scrolling column that report pages are built from. A tap on a
 * button in the column works at once while the keyboard is open.
 */
import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { ViewProps } from 'react-native'

import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { Spacing } from '@/ui/theme/spacing'

/** The frame of a report screen. */
export const ReportPage = ({ children }: PropsWithChildren) => (
  <ScreenContainer statusBarBackgroundColor="background_white" containerStyles={styles.page}>
    {children}
  </ScreenContainer>
)

/** A scrolling column of cards. */
export const CardColumn = ({ children, style, testID }: ViewProps) => (
  <ScrollView
    contentContainerStyle={[styles.column, style]}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    testID={testID}
  >
    {children}
  </ScrollView>
)

/**
 * The column's padding belongs to the scrolled content and moves with it. A style from the caller
 * comes later and wins.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: '2%' },
  column: { gap: Spacing.s, paddingBottom: Spacing.l },
})
