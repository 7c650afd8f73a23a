import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'

const Stack = createNativeStackNavigator<ScreensOf<'ReportsStackNavigator'>>()

const useHeader = (title: string, isLeftButtonMenu = false) =>
  useStackScreenOptions({ title, isLeftButtonMenu, headerBackgroundColor: 'background_white' })

/** The Reports tab: the period's summary, and the screens that its cards lead to. */
export function ReportsStackNavigator() {
  return (
    <Stack.Navigator
      initialRouteName={Route.ReportsRoot}
      screenLayout={screenLayout}
      screenOptions={stackNavigatorScreenOptions}
    >
      <Stack.Screen
        name={Route.ReportsRoot}
        getComponent={() => require('../home/Reports').Reports}
        options={useHeader('Reports', true)}
      />
    </Stack.Navigator>
  )
}
