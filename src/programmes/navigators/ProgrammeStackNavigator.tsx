import { HeaderShownContext } from '@react-navigation/elements'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useContext } from 'react'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'

const Stack = createNativeStackNavigator<ScreensOf<'ProgrammeStackNavigator'>>()

/** The screens of the current project. */
export function ProgrammeStackNavigator() {
  // The Articles tab puts a header above the list; elsewhere the list needs a way back of its own.
  const isBelowHeader = useContext(HeaderShownContext)
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
      <Stack.Screen
        name={Route.ProgrammeArticles}
        getComponent={() =>
          require('../articles/ProjectArticlesContainer').ProjectArticlesContainer
        }
        options={useWhiteHeader('app.programmes.articles.viewHeader', {
          headerShown: !isBelowHeader,
        })}
      />
      <Stack.Screen
        name={Route.Programme}
        getComponent={() => require('../details/screens/Programme').Programme}
        options={useWhiteHeader('app.common.routeName.programmeDetails')}
      />
      <Stack.Screen
        name={Route.ProgrammeConsentMessage}
        getComponent={() => require('../consent/screens/ConsentMessage').ConsentMessage}
        options={useWhiteHeader('app.programmes.consentMessage.header')}
      />
    </Stack.Navigator>
  )
}
