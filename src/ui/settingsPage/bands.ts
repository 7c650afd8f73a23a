import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { Spacing, VerticalSpacing } from '../theme/spacing'

const rule = { borderBottomColor: appColors.border_gray_2, borderBottomWidth: 1 }

/** The lines of a page whose content reaches from edge to edge. */
export const bands = StyleSheet.create({
  intro: { ...rule, gap: VerticalSpacing.s, padding: Spacing.l },
  heading: {
    ...rule,
    paddingHorizontal: Spacing.l,
    paddingTop: VerticalSpacing.xl,
    paddingBottom: VerticalSpacing.s,
  },
  row: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    minHeight: 60,
    paddingHorizontal: Spacing.l,
    paddingVertical: 7,
    backgroundColor: appColors.background_white,
  },
  label: { flex: 1 },
})
