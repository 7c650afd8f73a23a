/*
 * Shows the month's name with an arrow on either side for paging by one month. The month comes
 * from the parent, and a press only reports the offset, so the name changes when the parent passes
 * another month.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { formatMonthAndYear } from '@/core/time/formats'
import { IconButton } from '@/ui/buttons/IconButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { monthOf } from './month'

type Props = { month: CalendarDate; onTurn: (months: number) => void }

/** The month's name between two arrows, each of which is named after the month that it leads to. */
export function MonthHeader({ month, onTurn }: Props) {
  // The same offset makes the label and the press, so they can't disagree: with January 2026 on
  // show, -1 is labelled December 2025 and turns to it.
  const arrow = (months: number, Icon: typeof ChevronLeft) => (
    <IconButton
      Icon={Icon}
      label={formatMonthAndYear(monthOf(month, months))}
      color="primary_purple"
      onPress={() => onTurn(months)}
      size={rem(24)}
    />
  )
  return (
    <View style={styles.header}>
      {arrow(-1, ChevronLeft)}
      <LocalisedText
        verbatim={formatMonthAndYear(month)}
        typography="descriptionSemiBold"
        aria-live="polite"
      />
      {arrow(1, ChevronRight)}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
