import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { formatDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { monthOf } from './month'

type Props = { month: CalendarDate; onTurn: (months: number) => void }

const nameOf = (month: CalendarDate) => formatDate(month, 'MMMM YYYY')

/** The month's name between two arrows, each of which is named after the month that it leads to. */
export function MonthHeader({ month, onTurn }: Props) {
  const arrow = (months: number, Icon: typeof ChevronLeft) => (
    <TouchableOpacity
      accessibilityLabel={nameOf(monthOf(month, months))}
      accessibilityRole="button"
      onPress={() => onTurn(months)}
      style={styles.arrow}
    >
      <Icon color={appColors.primary_purple} size={rem(24)} />
    </TouchableOpacity>
  )
  return (
    <View style={styles.header}>
      {arrow(-1, ChevronLeft)}
      <LocalisedText verbatim={nameOf(month)} typography="descriptionSemiBold" aria-live="polite" />
      {arrow(1, ChevronRight)}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
})
