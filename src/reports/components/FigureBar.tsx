/*
 * Draws a purple, rounded bar around a report row, with a translated label at the left and a value
 * that the caller has already formatted at the right.
 */
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CARD_RADIUS } from '@/ui/cards/cardFrame'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { ReportRow, RowText, RowValue } from './ReportRow'

type Props = { label: TranslationKey; value: string; testID?: string }

/**
 * Both texts take this look. Without its colour the value would fall back to the row's default,
 * primary_purple, and vanish against the bar.
 */
const look = { typography: 'descriptionSemiBold', color: 'primary_white' } as const

/** The one figure that sums a page up. */
export const FigureBar = ({ label, value, testID }: Props) => (
  <View style={styles.bar} testID={testID}>
    <ReportRow label={<RowText translationKey={label} {...look} />}>
      <RowValue verbatim={value} {...look} />
    </ReportRow>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    paddingVertical: Spacing.xs,
    borderRadius: CARD_RADIUS,
    backgroundColor: appColors.primary_purple,
  },
})
