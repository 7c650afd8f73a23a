import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { hostChooserHeader } from '../../config/hostChooserHeader'
import { useStackScreenOptions } from '../../navigation/header/useStackScreenOptions'
import { Route } from '../../navigation/routes'
import { screenLayout } from '../../navigation/screenLayout'
import { stackNavigatorScreenOptions } from '../../navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '../../navigation/types'

const Stack = createNativeStackNavigator<ScreensOf<'DownTimeStackNavigator'>>()

export const DownTimeStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={Route.DownTime}
      getComponent={() => require('../screens/Downtime').Downtime}
    />
    <Stack.Screen
      name={Route.APISelection}
      getComponent={() =>
        require('../../config/screens/APIHostSelectionContainer').APIHostSelectionContainer
      }
      options={useStackScreenOptions(hostChooserHeader)}
    />
  </Stack.Navigator>
)
