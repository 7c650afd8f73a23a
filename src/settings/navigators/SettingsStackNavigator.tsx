import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useConsentScreenOptions } from '@/programmes/consent/useConsentScreenOptions'

const Stack = createNativeStackNavigator<ScreensOf<'SettingsStackNavigator'>>()

const openList = () => globalNavigate(Route.SettingsRoot)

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
      getComponent={() => require('@/accounts/legalTexts/LegalTextScreens').PrivacyPolicyScreen}
      options={useWhiteHeader('app.settings.privacyPolicy.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsEULA}
      getComponent={() => require('@/accounts/legalTexts/LegalTextScreens').EulaScreen}
      options={useWhiteHeader('app.settings.EULA.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsTermsAndConditions}
      getComponent={() =>
        require('@/accounts/legalTexts/LegalTextScreens').TermsAndConditionsScreen
      }
      options={useWhiteHeader('app.settings.T&C.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsAllQuestionnaires}
      getComponent={() =>
        require('../allQuestionnaires/AllQuestionnairesContainer').AllQuestionnairesContainer
      }
      options={useWhiteHeader('app.settings.allQuestionnaires.screenHeader')}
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
      options={useWhiteHeader('app.settings.apiHost.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsPersonalDetailsSecurity}
      getComponent={() =>
        require('@/accounts/personalDetailsSecurity/screens/PersonalDetailsSecurityContainer')
          .PersonalDetailsSecurityContainer
      }
      options={useWhiteHeader('app.settings.personalDetailsSecurity.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsAccountDetails}
      getComponent={() =>
        require('../accountDetails/AccountDetailsContainer').AccountDetailsContainer
      }
      options={useWhiteHeader('app.settings.accountDetails.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsCancerAndPersonalDetails}
      getComponent={() =>
        require('../cancerAndPersonalDetails/screens/CancerAndPersonalDetailsContainer')
          .CancerAndPersonalDetailsContainer
      }
      options={useWhiteHeader('app.settings.cancerAndPersonalDetails.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsResetPasswordEnterEmail}
      getComponent={() =>
        require('@/accounts/passwordReset/settingsScreens/EmailContainer').EmailContainer
      }
      options={useWhiteHeader('app.settings.resetPassword.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsResetPasswordVerifyResetCode}
      getComponent={() =>
        require('@/accounts/passwordReset/settingsScreens/VerifyCodeContainer').VerifyCodeContainer
      }
      options={useWhiteHeader('app.settings.resetPassword.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsResetPasswordEnterNewPassword}
      getComponent={() =>
        require('@/accounts/passwordReset/settingsScreens/NewPasswordContainer')
          .NewPasswordContainer
      }
      options={useWhiteHeader('app.settings.resetPassword.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsNotificationsSettings}
      getComponent={() =>
        require('../notifications/screens/NotificationsSettingsContainer')
          .NotificationsSettingsContainer
      }
      options={useWhiteHeader('app.settings.notifications.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsSecurity}
      getComponent={() => require('../security/screens/SecurityContainer').SecurityContainer}
      options={useWhiteHeader('app.settings.security.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsConnectedDevices}
      getComponent={() =>
        require('@/tracking/healthApps/screens/ConnectDevicesAppsContainer')
          .ConnectDevicesAppsContainer
      }
      options={useWhiteHeader('app.settings.connectedDevicesAndApps.screenHeader')}
    />
    <Stack.Screen
      name={Route.Programme}
      getComponent={() => require('@/programmes/details/screens/Programme').Programme}
      options={useWhiteHeader('app.common.routeName.programmeDetails', {
        onLeftButtonPress: openList,
      })}
    />
    <Stack.Screen
      name={Route.SettingsInviteCode}
      getComponent={() => require('@/programmes/screens/SettingsInviteCode').SettingsInviteCode}
      options={useWhiteHeader('app.settings.inviteCode.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsProgramConsent}
      getComponent={() =>
        require('@/programmes/consent/screens/SettingsProgramConsent').SettingsProgramConsent
      }
      options={useConsentScreenOptions()}
    />
    <Stack.Screen
      name={Route.SettingsUnits}
      getComponent={() => require('../units/UnitsContainer').UnitsContainer}
      options={useWhiteHeader('app.settings.units.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsBiometrics}
      getComponent={() =>
        require('@/accounts/biometrics/screens/BiometricsSettingContainer')
          .BiometricsSettingContainer
      }
      options={useWhiteHeader('app.settings.biometricUnlock.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsLanguagePreferences}
      getComponent={() =>
        require('../language/LanguagePreferencesContainer').LanguagePreferencesContainer
      }
      options={useWhiteHeader('app.settings.languagePreferences.screenHeader')}
    />
    <Stack.Screen
      name={Route.SettingsCountrySelection}
      getComponent={() => require('../country/CountrySelectionContainer').CountrySelectionContainer}
      options={useWhiteHeader('app.settings.countrySelection.screenHeader')}
    />
  </Stack.Navigator>
)
