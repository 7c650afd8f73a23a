import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { Dashboard } from '../home/screens/Dashboard'

const Stack = createNativeStackNavigator<ScreensOf<'DashboardStackNavigator'>>()

/** The Home tab: the home screen, and what its cards and the side menu open above it. */
export const DashboardStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={StackNavigatorRoute.Dashboard}
      component={Dashboard}
      options={useStackScreenOptions({ title: 'Home', isLeftButtonMenu: true })}
    />
    <Stack.Screen
      name={Route.ContactUs}
      getComponent={() =>
        require('@/settings/contactUs/screens/ContactUsContainer').ContactUsContainer
      }
      options={useStackScreenOptions({
        title: 'app.contactUs.screenHeader',
        headerBackgroundColor: 'background_white',
      })}
    />
    <Stack.Screen
      name={StackNavigatorRoute.Settings}
      getComponent={() =>
        require('@/settings/navigators/SettingsStackNavigator').SettingsStackNavigator
      }
    />
  </Stack.Navigator>
)
