/*
 * Renders the medication and appointment cards of the daily report. Each card selects its list
 * from the store and hands it to the shared section, which calls the row function for each item or
 * shows the empty text.
 */
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { formatTime } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { getAppointmentTitle } from '@/schedule/carePlan/appointmentTypes'
import { shownText } from '@/ui/text/keyOrText'
import { rem } from '@/ui/theme/units'
import type { ReportAppointment } from '../../answers'
import { ReportRow, RowText, RowValue, TimedLabel } from '../../components/ReportRow'
import { getSelectedDayAppointments, getSelectedDayMedications } from '../selectors'
import type { DailyMedication } from '../types'
import { Section } from './Section'

/**
 * The section calls this as a plain function, not as a component, so it must not use hooks.
 */
function medicationRow({ displayMedication, loggedAmount, total }: DailyMedication) {
  const noData = I18n.t('app.reports.dailyReportMedications.noData')
  // The "no data" text stands in only when the whole displayMedication is absent. If just the
  // dosage or its unit is missing, the join and trim below leave the other without a stray space.
  const { name, dosage, dosageUnit } = displayMedication ?? {
    name: noData,
    dosage: noData,
    dosageUnit: '',
  }
  // As-needed doses have no plan to be measured against, so the row shows "2" where a planned
  // medication shows "2 / 3". The colour still compares both counts: 2 of 3 is red, 3 of 3 purple.
  const isAsNeeded = displayMedication?.frequency === 'AS_NEEDED'
  return (
    <ReportRow
      label={<RowText verbatim={name} />}
      testID={`medication-${name}-${loggedAmount}/${total}-${dosage}-${dosageUnit}`}
    >
      <View style={styles.count}>
        <RowValue
          verbatim={isAsNeeded ? loggedAmount : `${loggedAmount} / ${total}`}
          color={loggedAmount === total ? 'primary_purple' : 'accent_redAlert'}
        />
        <RowText
          translationKey="app.reports.dailyReportMedications.dose"
          options={{ count: isAsNeeded ? loggedAmount : total }}
        />
      </View>
      <RowText verbatim={[dosage, dosageUnit].join(' ').trim()} textAlign="right" />
    </ReportRow>
  )
}

export const DailyReportMedications = () => (
  <Section
    title="app.reports.dailyReportMedications.title"
    emptyText="app.reports.dailyReportMedications.empty"
    from={['medicationEvents']}
    items={useSelector(getSelectedDayMedications)}
    renderRow={medicationRow}
  />
)

/**
 * The row has no children, so its value side stays empty; time and title both stand in the label.
 * An empty title leaves the time alone.
 */
function appointmentRow({ startDate, appointmentType }: ReportAppointment) {
  const title = shownText(getAppointmentTitle(appointmentType))
  return <ReportRow label={<TimedLabel time={formatTime(startDate)} text={title} />} />
}

export const DailyReportAppointments = () => (
  <Section
    title="app.reports.dailyReportAppointments.title"
    emptyText="app.reports.dailyReportAppointments.empty"
    from={['appointments']}
    items={useSelector(getSelectedDayAppointments)}
    renderRow={appointmentRow}
  />
)

const styles = StyleSheet.create({ count: { flexDirection: 'row', gap: rem(4) } })
