import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

/** The underlined row on top, whether it shows the choice or a search. */
export const headerRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: rem(10),
    borderBottomColor: appColors.primary_blue,
    borderBottomWidth: 1,
  },
  wrong: { borderBottomColor: appColors.accent_redAlert },
})
