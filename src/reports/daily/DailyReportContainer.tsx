/*
 * Shows the report of the selected day as a column of cards, in an order taken from the store. The
 * container passes no data down: each section is rendered without props and has to find its own
 * records. A notice for parts that failed to load stands above the cards, and the way back below
 * them.
 */
import { useEffect } from 'react'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { Route } from '@/core/navigation/routes'
import { Spacing } from '@/ui/theme/spacing'
import { resetSelectedReportDate } from '../actions'
import { BackToReports } from '../components/BackToReports'
import { CardColumn, ReportPage } from '../components/ReportPage'
import { DayReportFailure } from './DayReportFailure'
import { DailyReportAppointments, DailyReportMedications } from './sections/CareSections'
import {
  DailyReportBloodPressure,
  DailyReportSleep,
  DailyReportTemperature,
  DailyReportWeight,
} from './sections/VitalSignSections'
import {
  DailyReportActivities,
  DailyReportFeeling,
  DailyReportSymptoms,
} from './sections/WellbeingSections'
import { getSelectedDayOrder } from './selectors'
import type { SectionKey } from './types'

/**
 * The Record type makes the compiler ask for a component for every section key, so a new key
 * cannot be left out here. The order of the entries has no effect on the screen.
 */
const dailyReportSections: Record<SectionKey, ComponentType> = {
  feeling: DailyReportFeeling,
  symptoms: DailyReportSymptoms,
  temperature: DailyReportTemperature,
  weight: DailyReportWeight,
  medications: DailyReportMedications,
  activities: DailyReportActivities,
  appointments: DailyReportAppointments,
  sleep: DailyReportSleep,
  bloodPressures: DailyReportBloodPressure,
}

/** All that was logged on one day, whose report has arrived before the screen opens. */
export function DailyReportContainer() {
  useScreenTracking(Route.ReportsDailyReport)
  const dispatch = useDispatch()
  const order = useSelector(getSelectedDayOrder)
  // The effect does nothing on opening; its cleanup clears the selected date when the screen goes
  // away.
  useEffect(() => () => void dispatch(resetSelectedReportDate()), [dispatch])

  return (
    <ReportPage>
      <CardColumn style={styles.column} testID="dailyReport">
        <DayReportFailure />
        {order.map((key) => {
          // JSX takes a lower-case tag for a built-in element, so the component needs a
          // capitalised name.
          const DaySection = dailyReportSections[key]
          return <DaySection key={key} />
        })}
        <BackToReports title="app.reports.dailyReport.back" />
      </CardColumn>
    </ReportPage>
  )
}

const styles = StyleSheet.create({ column: { paddingTop: Spacing.s } })
