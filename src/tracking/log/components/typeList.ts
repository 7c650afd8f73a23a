import { StyleSheet } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { LogType } from '../types'

/** What the searched lists of symptoms and of activities have in common. */
export const typeList = {
  initialNumToRender: 14,
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
  keyExtractor: ({ logTypeId }: LogType) => String(logTypeId),
  windowSize: 7,
} as const

export const listStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.background_purple_3 },
  row: {
    flexDirection: 'row',
    paddingHorizontal: Spacing.m,
    backgroundColor: appColors.background_white,
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(54),
    paddingLeft: Spacing.s,
    paddingVertical: Spacing.s,
  },
  failure: { margin: Spacing.m },
  words: { flex: 1 },
})
