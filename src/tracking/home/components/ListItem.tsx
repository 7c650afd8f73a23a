import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { LogClassIcon } from '../../log/components/LogClassIcon'
import type { LogRow } from '../logRows'

type Props = { row: LogRow; disabled: boolean; onPress: (row: LogRow) => void }

export const ListItem = ({ row, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={() => onPress(row)}
    style={[styles.card, disabled && styles.disabled]}
    testID={`logListItem_${row.id}`}
  >
    <LogClassIcon logClass={row.id} />
    <View style={styles.texts}>
      <LocalisedText verbatim={row.title} typography="descriptionSemiBold" />
      {row.subtitle && <LocalisedText verbatim={row.subtitle} typography="smallDescription" />}
    </View>
    <ChevronRight
      color={disabled ? appColors.background_gray_1 : appColors.primary_blue}
      size={rem(23)}
    />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    minHeight: rem(72),
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.s,
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_2,
    borderRadius: rem(16),
    borderWidth: 1,
  },
  disabled: { backgroundColor: appColors.background_gray_3 },
  texts: { flex: 1 },
})
