/*
 * Draws one pressable day of the calendar grid as layers: the band of the report period, the day's
 * circle, a second ring for today, and the number on top. The same props decide both the look and
 * the spoken name, so a day with the danger colour is also announced as one. Days of neighbouring
 * months get no circle but can still be pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native'

import { formatDayOfWeek } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { formatLongDate } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { textScale } from '@/platform/textScale'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { typographyFontSizes } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { markColors } from './marks'

/** What all days of the grid are given. */
export type DayContext = {
  startDate: CalendarDate
  endDate: CalendarDate
  currentDate: CalendarDate
  getDateCircleColor: (day: CalendarDate) => AppColor | undefined
  onCalendarItemPress: (day: CalendarDate) => void
}

/**
 * `isOfMonth` differs from being in the period: a day can lie in the band and yet belong to a
 * neighbouring month.
 */
type Props = DayContext & { date: CalendarDate; isOfMonth: boolean }

const SIZE = rem(40)
// A number has to stay inside today's ring.
const MAX_GROWTH = 1.3

// Those who hear the screen can't see the red.
const nameOf = (date: CalendarDate, isDanger: boolean) =>
  formatLongDate(date) + (isDanger ? `. ${I18n.t('app.reports.calendar.agendaBad')}` : '')

export function CalendarDay({ date, isOfMonth, startDate, endDate, ...props }: Props) {
  // Plain string comparison works because the dates are written year first with padded parts, as
  // in 2026-03-05. Both ends count as inside.
  const isInPeriod = startDate <= date && date <= endDate
  const isToday = date === props.currentDate
  const mark = props.getDateCircleColor(date)
  // The kind of mark is recognised by its colour, so danger must keep a colour that no other kind
  // has.
  const isDanger = mark === markColors.danger
  // Later styles win: a mark's colour replaces the blue border of today as well as the grey one.
  const circle = [
    styles.circle,
    isToday && styles.today,
    mark && { backgroundColor: appColors[mark], borderColor: appColors[mark] },
  ]
  return (
    <Pressable
      accessibilityLabel={nameOf(date, isDanger)}
      accessibilityRole="button"
      onPress={() => props.onCalendarItemPress(date)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      testID={`day-${date}`}
    >
      {isInPeriod && (
        <View
          style={[styles.band, date === startDate && styles.first, date === endDate && styles.last]}
        />
      )}
      {isOfMonth && <View style={circle} />}
      {isToday && <View style={[styles.circle, styles.innerRing]} />}
      <LocalisedText
        verbatim={formatDayOfWeek(date)}
        color={isDanger ? 'primary_white' : 'primary_blue'}
        maxFontSizeMultiplier={MAX_GROWTH}
        style={[styles.number, !isInPeriod && styles.faint]}
      />
    </Pressable>
  )
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

/**
 * Cells fill their row without gaps, so the bands of adjacent days join into one strip, rounded
 * only at the period's ends; a period of one day gets both roundings. The number shrinks once
 * `textScale` passes `MAX_GROWTH`: at a scale of 2 its size is multiplied by 1.3 / 2 = 0.65, while
 * up to 1.3 it is unchanged.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: Math.max(44, SIZE), alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: SIZE,
    backgroundColor: appColors.background_plum_1,
  },
  first: { left: '5%', borderTopLeftRadius: SIZE / 2, borderBottomLeftRadius: SIZE / 2 },
  last: { right: '5%', borderTopRightRadius: SIZE / 2, borderBottomRightRadius: SIZE / 2 },
  circle: {
    ...round(SIZE),
    position: 'absolute',
    borderWidth: rem(1.5),
    borderColor: appColors.border_gray_1,
  },
  today: { borderColor: appColors.primary_blue },
  innerRing: round(rem(32)),
  number: { fontSize: typographyFontSizes.small * Math.min(1, MAX_GROWTH / textScale) },
  faint: { opacity: 0.25 },
})
