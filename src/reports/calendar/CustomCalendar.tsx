/*
 * Lays out the calendar card: a month header, a row of weekday names, the weeks of the month and
 * up to two legend lines. The month determines the grid, and everything else a day needs passes
 * through untouched to each day cell. It keeps no state, so turning the month or pressing a day
 * only calls back to the parent.
 */
import { StyleSheet, View } from 'react-native'

import { formatDay } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ReportCard } from '../components/ReportCard'
import { CalendarDay } from './CalendarDay'
import type { DayContext } from './CalendarDay'
import { markColors } from './marks'
import { isInMonth, weeksOf } from './month'
import { MonthHeader } from './MonthHeader'

/**
 * `month` has to be the first day of its month, since the grid counts its leading days from the
 * weekday of that date.
 */
type Props = DayContext & {
  month: CalendarDate
  displayRedCircle: boolean
  displayGreenCircle: boolean
  onTurn: (months: number) => void
}

/**
 * The text takes all the width beside the dot, so a long translation wraps there instead of
 * pushing the dot aside.
 */
const LegendLine = ({ color, text }: { color: AppColor; text: TranslationKey }) => (
  <View style={styles.legendLine}>
    <View style={[styles.dot, { backgroundColor: appColors[color] }]} />
    <LocalisedText translationKey={text} typography="extraSmallDescription" style={styles.fill} />
  </View>
)

export function CustomCalendar({
  month,
  displayRedCircle,
  displayGreenCircle,
  onTurn,
  ...dayContext
}: Props) {
  // March 2026 starts on a Sunday, so 6 days of February come first: 6 + 31 = 37 days need 6 rows.
  // Even the shortest month fills 4 rows, which is why the first week can be relied on for the
  // weekday names.
  const weeks = weeksOf(month)
  return (
    <ReportCard
      title="app.reports.calendar.title"
      subtitle="app.reports.calendar.subtitle"
      testID="monthlyCalendar"
    >
      <View style={styles.grid}>
        <MonthHeader month={month} onTurn={onTurn} />
        <View aria-hidden style={styles.week}>
          {weeks[0].map(formatDay).map((weekday) => (
            <LocalisedText
              key={weekday}
              verbatim={weekday}
              typography="ultraSmallDescription"
              textAlign="center"
              numberOfLines={1}
              style={styles.fill}
            />
          ))}
        </View>
        {weeks.map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((day) => (
              <CalendarDay key={day} date={day} isOfMonth={isInMonth(day, month)} {...dayContext} />
            ))}
          </View>
        ))}
      </View>
      {displayRedCircle && (
        <LegendLine color={markColors.danger} text="app.reports.calendar.agendaBad" />
      )}
      {displayGreenCircle && (
        <LegendLine color={markColors.symptoms} text="app.reports.calendar.agendaOk" />
      )}
    </ReportCard>
  )
}

/**
 * Weekday names and day cells both have `flex: 1` in rows of seven, which keeps each name above
 * its column. The grid stops growing at its maximum width and is then centred in the card.
 */
const styles = StyleSheet.create({
  grid: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: rem(360),
    gap: rem(2),
    paddingHorizontal: Spacing.xs,
    paddingBottom: Spacing.xs,
  },
  week: { flexDirection: 'row' },
  fill: { flex: 1 },
  legendLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.xs,
  },
  dot: { width: rem(18), height: rem(18), borderRadius: rem(9) },
})
