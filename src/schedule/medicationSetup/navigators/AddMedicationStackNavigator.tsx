import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useCarePlanScreens } from '../../navigators/useCarePlanScreens'

const Stack = createNativeStackNavigator<ScreensOf<'AddMedicationStackNavigator'>>()

/** From the search for a medication, or the list of as-needed ones, through the wizard. */
export const AddMedicationStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={Route.SelectMedication}
    screenLayout={screenLayout}
    screenOptions={stackNavigatorScreenOptions}
  >
    <Stack.Screen
      name={Route.SelectMedication}
      getComponent={() =>
        require('../search/screens/SelectMedicationContainer').SelectMedicationContainer
      }
      options={useWhiteHeader('app.mycare.selectMedicationModal.screenHeader')}
    />
    <Stack.Screen
      name={Route.ViewAsRequiredMedications}
      getComponent={() =>
        require('../search/screens/ViewAsRequiredMedicationsContainer')
          .ViewAsRequiredMedicationsContainer
      }
      options={useWhiteHeader('app.mycare.selectMedicationModal.screenHeader', {
        headerShadowVisible: false,
      })}
    />
    <Stack.Screen
      name={Route.AddMedication}
      getComponent={() => require('../wizard/screens/AddMedication').AddMedication}
      options={useWhiteHeader('app.mycare.addMedication.screenHeader', { showLeftButton: false })}
    />
    <Stack.Screen
      name={Route.Medication}
      getComponent={() => require('../form/screens/MedicationContainer').MedicationContainer}
      options={useWhiteHeader('app.mycare.medicationScreen.screenHeader')}
    />
    {useCarePlanScreens().map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
)
