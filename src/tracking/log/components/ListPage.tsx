import type { PropsWithChildren, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  /** Without it the page has no heading. */
  title?: TranslationKey
  /** A finished text, such as the selected day. */
  subtitle: string
  footer: ReactNode
}>

/** A page of the daily log with a heading, `ListBand`s across its width, and buttons below. */
export const ListPage = ({ title, subtitle, footer, children }: Props) => (
  <ScrollView contentContainerStyle={!title && styles.withoutHeading} style={styles.page}>
    {title && (
      <View style={styles.heading}>
        <LocalisedText translationKey={title} textAlign="center" typography="h1" role="heading" />
        <LocalisedText verbatim={subtitle} textAlign="center" typography="description" />
      </View>
    )}
    {children}
    <View style={styles.footer}>{footer}</View>
  </ScrollView>
)

/** One white row of such a page. */
export const ListBand = ({ testID, children }: PropsWithChildren<{ testID?: string }>) => (
  <View role="listitem" style={styles.band} testID={testID}>
    {children}
  </View>
)

export const band = {
  backgroundColor: appColors.background_white,
  borderColor: appColors.border_gray_2,
  borderTopWidth: 1,
  borderBottomWidth: 1,
  // Neighbours share one rule.
  marginBottom: -1,
}

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  withoutHeading: { paddingTop: Spacing.xl },
  heading: { gap: Spacing.xs, padding: Spacing.xl },
  band: {
    ...band,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    minHeight: rem(58),
    paddingHorizontal: Spacing.xl,
    paddingVertical: rem(8),
  },
  footer: { gap: Spacing.s, paddingHorizontal: Spacing.l, paddingBottom: Spacing.m },
})
