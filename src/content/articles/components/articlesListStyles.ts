import { StyleSheet } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

/** The look that all lists of article cards share. */
export const articlesListStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: appColors.background_purple_3 },
  failure: { margin: Spacing.s },
  contentContainerStyle: {
    paddingTop: VerticalSpacing.s,
    paddingHorizontal: Spacing.s,
    paddingBottom: vrem(150),
  },
})
