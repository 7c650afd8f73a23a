import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'

const Stack = createNativeStackNavigator<ScreensOf<'SettingsStackNavigator'>>()

const useWhiteHeader = (title: string, choices?: Parameters<typeof useStackScreenOptions>[0]) =>
  useStackScreenOptions({ title, headerBackgroundColor: 'background_white', ...choices })

/** The list of the settings, and all that it opens. */
export const SettingsStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={Route.SettingsRoot}
      getComponent={() =>
        require('../root/AccountAndSettingsContainer').AccountAndSettingsContainer
      }
      options={useWhiteHeader('app.settings.screenHeader', { isLeftButtonMenu: true })}
    />
    <Stack.Screen
      name={Route.SettingsPrivacyPolicy}
      getComponent={() => require('../legalTexts/LegalTextScreens').PrivacyPolicyScreen}
      options={useWhiteHeader('app.settings.privacyPolicy.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsEULA}
      getComponent={() => require('../legalTexts/LegalTextScreens').EulaScreen}
      options={useWhiteHeader('app.settings.EULA.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsTermsAndConditions}
      getComponent={() => require('../legalTexts/LegalTextScreens').TermsAndConditionsScreen}
      options={useWhiteHeader('app.settings.T&C.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsContact}
      getComponent={() => require('../contactUs/screens/SettingsContactUs').SettingsContactUs}
      options={useWhiteHeader('app.settings.contactUs.screenHeader')}
    />
    <Stack.Screen
      name={Route.APISelection}
      getComponent={() =>
        require('@/core/config/screens/APIHostSelectionContainer').APIHostSelectionContainer
      }
      options={useWhiteHeader('Choose API host')}
    />
  </Stack.Navigator>
)
