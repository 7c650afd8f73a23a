/*
 * Builds the stack of report screens, which opens on the summary. Each screen gives its component
 * through a function with a require inside, so a screen's module is loaded when it is first drawn
 * and not with the tab. The headers come from a hook that is called in the midst of the JSX, once
 * for each screen. A screen must therefore not be put behind a condition, as the number and order
 * of hook calls have to stay the same from render to render.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useSelector } from 'react-redux'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { formatLongDate } from '@/core/time/formats'
import { getSelectedDay } from '../daily/selectors'
import { usePeriodOfVisit } from '../period/usePeriodReset'

/**
 * Made once, outside the component. A stack created during render would be a new component type
 * each time, and React would unmount the screens and lose their state.
 */
const Stack = createNativeStackNavigator<ScreensOf<'ReportsStackNavigator'>>()

/** The Reports tab: the period's summary, and the screens that its cards lead to. */
export function ReportsStackNavigator() {
  // Read here because the daily report's header options are built in this component: another
  // selected day draws the navigator again, and the title follows. With no day selected, no
  // verbatim title is passed.
  const day = useSelector(getSelectedDay)
  // Called outside the stack's screens, so the navigation it listens to is that of the screen
  // around the stack. Moving from one report to another does not blur that one, and the chosen
  // period lasts.
  usePeriodOfVisit()
  return (
    <Stack.Navigator
      initialRouteName={Route.ReportsRoot}
      screenLayout={screenLayout}
      screenOptions={stackNavigatorScreenOptions}
    >
      <Stack.Screen
        name={Route.ReportsRoot}
        getComponent={() => require('../home/Reports').Reports}
        options={useWhiteHeader('app.drawer.reports', { isLeftButtonMenu: true })}
      />
      <Stack.Screen
        name={Route.ReportsDailyReport}
        getComponent={() => require('../daily/DailyReportContainer').DailyReportContainer}
        options={useWhiteHeader('app.reports.dailyReport.screenHeader', {
          verbatimTitle: day ? formatLongDate(day) : undefined,
        })}
      />
      <Stack.Screen
        name={Route.ReportsSymptomOverview}
        getComponent={() =>
          require('../symptoms/screens/SymptomOverviewContainer').SymptomOverviewContainer
        }
        options={useWhiteHeader('app.reports.symptomOverview.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsAllSymptoms}
        getComponent={() => require('../symptoms/screens/AllSymptoms').AllSymptoms}
        options={useWhiteHeader('app.reports.allSymptoms.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsTemperatureDetails}
        getComponent={() =>
          require('../vitalSigns/temperature/TemperatureDetailsContainer')
            .TemperatureDetailsContainer
        }
        options={useWhiteHeader('app.reports.temperatureDetails.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsWeightDetails}
        getComponent={() =>
          require('../vitalSigns/weight/WeightDetailsContainer').WeightDetailsContainer
        }
        options={useWhiteHeader('app.reports.weight.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsSleepDetails}
        getComponent={() =>
          require('../vitalSigns/sleep/SleepDetailsContainer').SleepDetailsContainer
        }
        options={useWhiteHeader('app.reports.sleep.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsBloodPressureDetails}
        getComponent={() =>
          require('../vitalSigns/bloodPressure/BloodPressureDetailsContainer')
            .BloodPressureDetailsContainer
        }
        options={useWhiteHeader('app.reports.bloodPressureDetails.screenHeader')}
      />
      <Stack.Screen
        name={Route.ReportsMedicationsDetails}
        getComponent={() =>
          require('../medications/MedicationDetailsContainer').MedicationDetailsContainer
        }
        options={useWhiteHeader('app.reports.medicationDetails.screenHeader')}
      />
    </Stack.Navigator>
  )
}
