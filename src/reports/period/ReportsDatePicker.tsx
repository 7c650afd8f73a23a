/*
 * Shows the two date fields of the stored period and requests the report that belongs to it. A
 * choice only changes the store: the new period makes a new callback, and the focus effect runs
 * again and sends the request. Coming back to the screen or to the app does the same.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { endOfDay } from '@/core/time/days'
import { paddedDatePattern } from '@/core/time/formats'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { I18n } from '@/i18n/I18n'
import { getSelectedTerritory } from '@/i18n/selectors'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { setReportsEndDate, setReportsStartDate } from '../actions'
import { getReportsRequest } from '../requests'
import { getReportPeriod } from '../selectors'
import type { ReportPeriod } from '../types'
import { movedToEndOn, periodStartOn } from './reportPeriod'

/** The period of all report screens. Asks for its report while its own screen is in front. */
export function ReportsDatePicker() {
  const dispatch = useDispatch()
  const period = useSelector(getReportPeriod)
  const territory = useSelector(getSelectedTerritory)
  // Moves the end field's limit on to the new day if the screen stays open past midnight.
  const now = useCurrentMinute()
  const isActive = useAppState() === 'active'
  const look = {
    dateFormat: paddedDatePattern(territory),
    noIcon: true,
    containerStyle: styles.field,
    inputContainerStyle: styles.frame,
    style: styles.date,
  }

  // Its identity follows that of the period. The selector must therefore return the same object
  // while nothing changed, or each render would ask for the report again.
  const askForReport = useCallback(() => {
    dispatch(getReportsRequest({ ...period, ...IN_BACKGROUND }))
  }, [dispatch, period])
  useFocusEffect(
    useCallback(() => {
      // Also runs when the app becomes active again, as isActive is a dependency; nothing is asked
      // for in the background.
      if (isActive) askForReport()
    }, [askForReport, isActive]),
  )

  // Both fields pass a whole period. A new start keeps the end, so the length changes; a new end
  // takes the start along. With 1 to 14 March chosen, an end on 20 March gives 7 to 20 March. Days
  // are brought to their first or last moment beforehand, so picking the same day again compares
  // as equal.
  function choose({ startDate, endDate }: ReportPeriod) {
    // A field reports its day when it is opened, which refreshes the report.
    if (startDate === period.startDate && endDate === period.endDate) return askForReport()
    // A new start alone leaves the stored end untouched.
    if (endDate !== period.endDate) dispatch(setReportsEndDate(endDate))
    dispatch(setReportsStartDate(startDate))
  }

  return (
    <View style={styles.strip}>
      <DatePicker
        {...look}
        accessibilityLabel={I18n.t('app.reports.period.start')}
        value={period.startDate}
        maximumDate={period.endDate}
        onChange={(day) => choose({ ...period, startDate: periodStartOn(day) })}
      />
      <LocalisedText verbatim=" — " />
      <DatePicker
        {...look}
        accessibilityLabel={I18n.t('app.reports.period.end')}
        value={period.endDate}
        maximumDate={endOfDay(now)}
        onChange={(day) => choose(movedToEndOn(period, day))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.s,
    backgroundColor: appColors.background_purple_3,
  },
  field: { flex: 1, marginTop: 0 },
  frame: { paddingLeft: 0, paddingRight: 0, borderRadius: rem(12) },
  date: { textAlign: 'center', fontFamily: RoundSansFont.semiBold },
})
