import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useDayRefresh } from '../log/useDayRefresh'

const Stack = createNativeStackNavigator<ScreensOf<'TrackStackNavigator'>>()

// The screens beneath go on following the logs, so that they are right when they come back.
const screenOptions = { ...stackNavigatorScreenOptions, freezeOnBlur: false }

/** The Track tab: the daily log, and every screen on which something is logged. */
export function TrackStackNavigator() {
  useDayRefresh()

  return (
    <Stack.Navigator
      initialRouteName={Route.Track}
      screenLayout={screenLayout}
      screenOptions={screenOptions}
    >
      <Stack.Screen
        name={Route.Track}
        getComponent={() => require('../home/screens/LogContainer').LogContainer}
        options={useWhiteHeader('app.drawer.log', { isLeftButtonMenu: true })}
      />
      <Stack.Screen
        name={Route.CustomiseLog}
        getComponent={() => require('../home/screens/CustomiseLogContainer').CustomiseLogContainer}
        options={useWhiteHeader('app.logs.log.customise')}
      />
      <Stack.Screen
        name={Route.LogSymptoms}
        getComponent={() => require('../symptoms/day/screens/SymptomsContainer').SymptomsContainer}
        options={useWhiteHeader('app.logs.log.categories.symptoms.label')}
      />
      <Stack.Screen
        name={Route.SelectSymptom}
        getComponent={() =>
          require('../symptoms/selection/screens/SelectSymptomContainer').SelectSymptomContainer
        }
        options={useWhiteHeader('app.logs.selectSymptom.screenHeader')}
      />
      <Stack.Screen
        name={Route.SelectFavouriteSymptoms}
        getComponent={() =>
          require('../symptoms/selection/screens/SelectFavouriteSymptomsContainer')
            .SelectFavouriteSymptomsContainer
        }
        options={useWhiteHeader('app.logs.selectFavouriteSymptom.screenHeader')}
      />
      <Stack.Screen
        name={Route.SymptomSeverity}
        getComponent={() =>
          require('../symptoms/entry/screens/SymptomSeverityContainer').SymptomSeverityContainer
        }
        options={useWhiteHeader('app.logs.log.categories.symptoms.label')}
      />
      <Stack.Screen
        name={Route.EditSymptomSeverity}
        getComponent={() =>
          require('../symptoms/entry/screens/SymptomSeverityContainer').SymptomSeverityContainer
        }
        options={useWhiteHeader('app.logs.logSymptom.editScreenHeader')}
      />
      <Stack.Screen
        name={Route.SymptomInformation}
        getComponent={() =>
          require('../symptoms/entry/screens/SymptomInformationContainer')
            .SymptomInformationContainer
        }
        options={useWhiteHeader('app.logs.logSymptomInformation.screenHeader')}
      />
      <Stack.Screen
        name={Route.LogSteps}
        getComponent={() =>
          require('../activities/day/screens/LogStepsContainer').LogStepsContainer
        }
        options={useWhiteHeader('app.logs.log.categories.activities.label')}
      />
      <Stack.Screen
        name={Route.SelectActivity}
        getComponent={() =>
          require('../activities/picker/screens/SelectActivityContainer').SelectActivityContainer
        }
        options={useWhiteHeader('app.logs.log.categories.activities.label')}
      />
      <Stack.Screen
        name={Route.LogStepsManually}
        getComponent={() =>
          require('../activities/entry/screens/LogStepActivityContainer').LogStepActivityContainer
        }
        options={useWhiteHeader('app.logs.log.categories.activities.label')}
      />
      <Stack.Screen
        name={Route.LogActivity}
        getComponent={() =>
          require('../activities/entry/screens/LogActivityContainer').LogActivityContainer
        }
        options={useWhiteHeader('app.logs.log.categories.activities.label')}
      />
      <Stack.Screen
        name={Route.SettingsConnectedDevices}
        getComponent={() =>
          require('../healthApps/screens/ConnectDevicesAppsContainer').ConnectDevicesAppsContainer
        }
        options={useWhiteHeader('app.settings.connectedDevicesAndApps.screenHeader')}
      />
      <Stack.Screen
        name={Route.LogTemperature}
        getComponent={() =>
          require('../vitalSigns/temperature/screens/LogTemperatureContainer')
            .LogTemperatureContainer
        }
        options={useWhiteHeader('app.logs.log.categories.temperature.label')}
      />
      <Stack.Screen
        name={Route.TemperatureLogsList}
        getComponent={() =>
          require('../vitalSigns/temperature/screens/TemperatureLogsListContainer')
            .TemperatureLogsListContainer
        }
        options={useWhiteHeader('app.logs.log.categories.temperature.label')}
      />
      <Stack.Screen
        name={Route.LogWeight}
        getComponent={() =>
          require('../vitalSigns/weight/screens/LogWeightContainer').LogWeightContainer
        }
        options={useWhiteHeader('app.logs.log.categories.weight.label')}
      />
      <Stack.Screen
        name={Route.WeightLogsList}
        getComponent={() =>
          require('../vitalSigns/weight/screens/WeightLogsListContainer').WeightLogsListContainer
        }
        options={useWhiteHeader('app.logs.log.categories.weight.label')}
      />
      <Stack.Screen
        name={Route.LogSleep}
        getComponent={() =>
          require('../vitalSigns/sleep/screens/LogSleepContainer').LogSleepContainer
        }
        options={useWhiteHeader('app.logs.log.categories.sleep.label')}
      />
      <Stack.Screen
        name={Route.SleepLogsList}
        getComponent={() =>
          require('../vitalSigns/sleep/screens/SleepLogsListContainer').SleepLogsListContainer
        }
        options={useWhiteHeader('app.logs.log.categories.sleep.label')}
      />
      <Stack.Screen
        name={Route.LogBloodPressure}
        getComponent={() =>
          require('../vitalSigns/bloodPressure/screens/LogBloodPressureContainer')
            .LogBloodPressureContainer
        }
        options={useWhiteHeader('app.logs.log.categories.bloodPressure.label')}
      />
      <Stack.Screen
        name={Route.BloodPressureLogsList}
        getComponent={() =>
          require('../vitalSigns/bloodPressure/screens/BloodPressureLogsListContainer')
            .BloodPressureLogsListContainer
        }
        options={useWhiteHeader('app.logs.log.categories.bloodPressure.label')}
      />
      <Stack.Screen
        name={Route.CoursesStep}
        getComponent={() =>
          require('@/content/courses/screens/CourseStepContainer').CourseStepContainer
        }
        options={useWhiteHeader()}
      />
      <Stack.Screen
        name={Route.SettingsUnits}
        getComponent={() => require('@/settings/units/UnitsContainer').UnitsContainer}
        options={useWhiteHeader('app.settings.units.screenHeader')}
      />
      <Stack.Screen
        name={Route.LogFeeling}
        getComponent={() => require('../feelings/screens/LogFeelingContainer').LogFeelingContainer}
        options={useWhiteHeader('app.logs.log.categories.feeling.label')}
      />
      <Stack.Screen
        name={Route.FeelingSeverity}
        getComponent={() =>
          require('../feelings/screens/FeelingSeverityContainer').FeelingSeverityContainer
        }
        options={useWhiteHeader('app.logs.log.categories.feeling.label')}
      />
    </Stack.Navigator>
  )
}
