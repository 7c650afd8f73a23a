import type { UserRole } from '@/accounts/user/types'
import { isStaging } from '@/core/config/environment'
import type { RouteParams } from '@/core/navigation/routeParams'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { Destination, RoutesBelow } from '@/core/navigation/types'
import type { TranslationKey } from '@/i18n/types'
import { secureWindow } from '@/platform/secureWindow'

/** What decides which rows a user is offered. */
export type Circumstances = {
  role: UserRole | ''
  biometryName: string | null
  hasQuestionnaires: boolean
}

export type Row = {
  text: TranslationKey | 'Select API Host'
  event?: string
  opens: Destination<RoutesBelow<typeof StackNavigatorRoute.Settings>>
  isShown?: (circumstances: Circumstances) => boolean
  testID?: string
}

export type Section = { header: TranslationKey; rows: Row[]; endsInProjects?: boolean }

const texts = 'app.settings.sections'
const CHECK = Route.SettingsPersonalDetailsSecurity

const behindCheck = (
  nextScreen: NonNullable<RouteParams[typeof CHECK]>['nextScreen'],
): Row['opens'] => [CHECK, { nextScreen }]

// prettier-ignore
const myAccount: Row[] = [
  { text: `${texts}.accountDetailsItem`, event: 'openedAccountDetails', opens: behindCheck(Route.SettingsAccountDetails) },
  { text: `${texts}.cancerAndPersonalDetailsItem`, event: 'openedCancerAndPersonalDetails', opens: behindCheck(Route.SettingsCancerAndPersonalDetails), isShown: ({ role }) => role === 'PATIENT' },
  { text: `${texts}.allQuestionnaires`, event: 'openedSettingsAllQuestionnaires', opens: [Route.SettingsAllQuestionnaires], isShown: ({ hasQuestionnaires }) => hasQuestionnaires, testID: 'Settings-MyQuestionnaires' },
]

// prettier-ignore
const programs: Row[] = [
  { text: `${texts}.inviteCode`, event: 'openedSettingsInviteCode', opens: [Route.SettingsInviteCode] },
]

// prettier-ignore
const privacy: Row[] = [
  { text: `${texts}.privacyPolicy`, event: 'openedPrivacyPolicy', opens: [Route.SettingsPrivacyPolicy] },
  { text: `${texts}.EULA`, event: 'openedEULA', opens: [Route.SettingsEULA] },
  { text: `${texts}.termsAndConditions`, event: 'openedTermsAndConditions', opens: [Route.SettingsTermsAndConditions] },
]

// prettier-ignore
const settings: Row[] = [
  { text: `${texts}.notifications`, event: 'openedNotifications', opens: [Route.SettingsNotificationsSettings] },
  { text: `${texts}.security`, event: 'openedSecuritySettingsOnAndroid', opens: [Route.SettingsSecurity], isShown: () => secureWindow.isAvailable },
  { text: `${texts}.units`, event: 'openedUnitsPreference', opens: [Route.SettingsUnits] },
  { text: `${texts}.biometry`, event: 'openedBiometricPreferences', opens: [Route.SettingsBiometrics], isShown: ({ biometryName }) => !!biometryName },
  { text: `${texts}.connectedDevicesAndApps`, event: 'openedConnectedDevicesAndApps', opens: [Route.SettingsConnectedDevices] },
  { text: `${texts}.languagePreferences`, event: 'openedLanguagePreferences', opens: [Route.SettingsLanguagePreferences] },
  { text: `${texts}.countrySelection`, event: 'openedCountrySelection', opens: [Route.SettingsCountrySelection] },
  { text: `${texts}.contactUs`, event: 'openedContactUs', opens: [Route.SettingsContact] },
  { text: 'Select API Host', opens: [Route.APISelection], isShown: () => isStaging },
]

const sections: Section[] = [
  { header: `${texts}.account`, rows: myAccount },
  { header: `${texts}.programs`, rows: programs, endsInProjects: true },
  { header: `${texts}.privacy`, rows: privacy },
  { header: `${texts}.settings`, rows: settings },
]

/** The sections of the settings, each with the rows that this user has on this phone. */
export const sectionsFor = (circumstances: Circumstances): Section[] =>
  sections.map(({ rows, ...section }) => ({
    ...section,
    rows: rows.filter(({ isShown }) => isShown?.(circumstances) ?? true),
  }))
