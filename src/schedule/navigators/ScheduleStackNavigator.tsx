/*
 * Builds the native stack of the Schedule tab, with the top tabs at its root and the adding,
 * editing and care plan screens above them. The tabs' component is imported directly, while the
 * other screens listed here come through getComponent, so their modules are loaded when first
 * needed and not when this one is. The screens shared with the stack that adds a medication come
 * from useCarePlanScreens and are spread into the same navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { ScheduleTopTabsStackNavigator } from './ScheduleTopTabsStackNavigator'
import { useCarePlanScreens } from './useCarePlanScreens'

/**
 * The type parameter limits the screen names to those of this stack, so a new screen has to be
 * added to ScreensOf as well. The component below calls useWhiteHeader and useCarePlanScreens
 * while it renders its JSX. They are hooks, so they have to run in the same order at each render:
 * putting one of these screens behind a condition would break that.
 */
const Stack = createNativeStackNavigator<ScreensOf<'ScheduleStackNavigator'>>()

/** The Schedule tab: its two top tabs, and the screens that open over them. */
export const ScheduleStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={StackNavigatorRoute.ScheduleTopTabs}
    screenLayout={screenLayout}
    screenOptions={stackNavigatorScreenOptions}
  >
    <Stack.Screen
      name={StackNavigatorRoute.ScheduleTopTabs}
      component={ScheduleTopTabsStackNavigator}
      options={useWhiteHeader('app.drawer.mycare', {
        headerShadowVisible: false,
        isLeftButtonMenu: true,
      })}
    />
    <Stack.Screen
      name={Route.SelectScheduleItemToAddScreen}
      getComponent={() =>
        require('../daily/addMenu/SelectScheduleItemToAddScreen').SelectScheduleItemToAddScreen
      }
      options={{ animation: 'fade_from_bottom' }}
    />
    <Stack.Screen
      name={StackNavigatorRoute.AddMedication}
      getComponent={() =>
        require('../medicationSetup/navigators/AddMedicationStackNavigator')
          .AddMedicationStackNavigator
      }
    />
    <Stack.Screen
      name={Route.Medication}
      getComponent={() =>
        require('../medicationSetup/form/screens/MedicationContainer').MedicationContainer
      }
      options={useWhiteHeader('app.mycare.medicationScreen.screenHeader', {
        showLeftButton: false,
      })}
    />
    <Stack.Screen
      name={Route.AddAppointment}
      getComponent={() =>
        require('../appointments/screens/AddAppointmentContainer').AddAppointmentContainer
      }
      options={useWhiteHeader('app.mycare.addAppointment.screenHeader')}
    />
    <Stack.Screen
      name={Route.EditCycle}
      getComponent={() => require('../manage/cycles/screens/EditCycleContainer').EditCycleContainer}
      options={useWhiteHeader('app.mycare.editCycle.screenHeader')}
    />
    {useCarePlanScreens().map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
)
