import { memo, useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { formatDay, formatDayOfWeek, formatMonth } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { rowKeys } from '@/platform/rowKeys'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { CALENDAR_ITEM_HEIGHT, CALENDAR_ITEM_WIDTH } from '../geometry'

type Props = {
  date: CalendarDate
  onPress: (date: CalendarDate) => void
  isPrevious: boolean
  isCurrent: boolean
  isSelected: boolean
  hasMissedMedicationEvent: boolean
  disabled: boolean
  /** Where the Tab key stops. */
  isStop: boolean
  /** The arrow keys have led here. */
  isReached: boolean
  customWidth?: number
  testIDPrefix: string
}

function colorOf({ isCurrent, isPrevious, hasMissedMedicationEvent }: Props): AppColor {
  if (isCurrent) return 'primary_plum'
  if (!isPrevious) return 'secondary_blueOpaque'
  return hasMissedMedicationEvent ? 'accent_redAlert' : 'primary_blue'
}

const MissedMark = () => (
  <View aria-label={I18n.t('app.mycare.calendar.missed')} role="img" style={styles.missed} />
)

// The cell keeps its size, so that its texts can't grow as others do.
const MAX_GROWTH = 1.15

/** One day of the strip. */
export const DateItem = memo(function DateItem(props: Props) {
  useLocale()
  const { date, isCurrent, customWidth = CALENDAR_ITEM_WIDTH } = props
  const cell = useRef<View>(null)
  useEffect(() => {
    if (props.isReached) rowKeys.focus(cell.current)
  }, [props.isReached])
  const line = { color: colorOf(props), maxFontSizeMultiplier: MAX_GROWTH }

  return (
    <Pressable
      ref={cell}
      {...rowKeys.ofButton(props.isStop)}
      accessibilityRole="button"
      accessibilityState={{ selected: props.isSelected }}
      disabled={props.disabled}
      onPress={() => props.onPress(date)}
      style={[styles.cell, { width: customWidth }]}
      testID={`${props.testIDPrefix}-date-${date}`}
    >
      <LocalisedText
        {...line}
        {...(isCurrent
          ? { translationKey: 'app.general.today', testID: 'currentDayButton' }
          : { verbatim: formatDay(date) })}
        font="semiBold"
        style={styles.weekday}
      />
      <LocalisedText {...line} verbatim={formatDayOfWeek(date)} font="bold" style={styles.day} />
      <LocalisedText {...line} verbatim={formatMonth(date)} style={styles.month} />
      {props.isPrevious && props.hasMissedMedicationEvent && <MissedMark />}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  cell: { height: CALENDAR_ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  weekday: { fontSize: rem(14), lineHeight: rem(18) },
  day: { fontSize: rem(28), lineHeight: rem(33) },
  month: { fontSize: rem(12), lineHeight: rem(15) },
  missed: {
    position: 'absolute',
    bottom: rem(2),
    width: rem(6),
    height: rem(6),
    borderRadius: rem(3),
    backgroundColor: appColors.accent_redAlert,
  },
})
