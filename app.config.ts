import type { ExpoConfig } from 'expo/config'

import { version } from './package.json'

// Build settings come from the environment of the build; the browser build takes them from its page.
const settings = [
  'API_HOST',
  'API_HOST_PRODUCTION',
  'API_HOST_PRODUCTION_DORROWBANK',
  'API_HOST_STAGING',
  'API_HOST_STAGING_DORROWBANK',
  'API_HOST_DEVELOPMENT',
  'API_HOST_DEVELOPMENT_DORROWBANK',
  'API_HOST_LOCAL',
  // Holds the text {feature} where the name of a feature goes.
  'API_HOST_FEATURE',
  'ENVIRONMENT',
  'ENV_NAME',
  'IS_E2E_ENV',
  'SUPPORT_MAILBOX',
  'DATA_PROTECTION_MAILBOX',
  // The partner hospital's hotline: a "tel:" link, and the number as it is shown.
  'THE_KELBRIN_PARDOLLOW_HOTLINE',
  'THE_KELBRIN_PARDOLLOW_HOTLINE_TEXT',
  'SAMPLE_EMAIL',
  'SHARED_URL',
  'PRIVACY_POLICY_WEB_LINK',
  // Any text turns it on, for Android phones on which the user has not chosen yet.
  'HIDE_APP_BACKGROUND_PREVIEW',
  // Any text lets reminders ring on muted iPhones. Apple has to grant the entitlement first.
  'CRITICAL_ALERTS',
  'APP_STORE_LINK',
  'PLAY_STORE_LINK',
  'GOOGLE_FIT_STORE_LINK',
  'FITBIT_CLIENT_ID',
  'FITBIT_AUTH_PAGE',
  // A link of the deep-link service. It must not begin as the invite links do.
  'FITBIT_AUTH_LINK',
  'STAFF_EMAIL_DOMAIN',
  'SECOND_STAFF_EMAIL_DOMAIN',
  'ONESIGNAL_APP_ID',
  'BRANCH_KEY',
  // The domain of the link service's hosted links.
  'BRANCH_DOMAIN',
  'BRANCH_URI_SCHEME',
  'INVITE_CODE_LINK',
  'MIXPANEL_TOKEN',
  'MIXPANEL_HOST',
  'POSTHOG_TOKEN',
  'POSTHOG_HOST',
  'POSTHOG_PROJECT_ID',
  'SENTRY_DSN',
]

const environments = ['DEVELOPMENT', 'STAGING', 'PRODUCTION']

// Without them, the public would read of missing values, and press links that lead nowhere.
const neededByThePublic = [
  'SUPPORT_MAILBOX',
  'DATA_PROTECTION_MAILBOX',
  'SAMPLE_EMAIL',
  'APP_STORE_LINK',
  'PLAY_STORE_LINK',
]

/** What would make a build useless, or open the public's to testers' tools or to listeners. */
function faultIn(given: NodeJS.ProcessEnv) {
  const { ENVIRONMENT = '', API_HOST = '' } = given
  const isPublic = ENVIRONMENT === 'PRODUCTION'
  const needed = ['ENVIRONMENT', 'API_HOST', ...(isPublic ? neededByThePublic : [])]
  const missing = needed.filter((name) => !given[name])
  if (missing.length) {
    return `Set ${missing.join(', ')} for this build, or try the app with "npm run android" or "npm run ios".`
  }
  if (!environments.includes(ENVIRONMENT)) {
    return `ENVIRONMENT is "${ENVIRONMENT}", and can only be ${environments.join(', ')}.`
  }
  const openHost = [
    isPublic ? API_HOST : undefined,
    given.API_HOST_PRODUCTION,
    given.API_HOST_PRODUCTION_DORROWBANK,
  ].find((host) => host && !host.startsWith('https://'))
  return openHost && `The production host ${openHost} must be reached by https.`
}

// Gradle and Xcode both write the settings into the app by this script; bundling needs none.
const isNativeBuild = /expo-constants.+getAppConfig/.test(process.argv[1] ?? '')
const fault = isNativeBuild && faultIn(process.env)
if (fault) throw new Error(fault)

/** The stores take each number once. It enters the projects as they are made, so each step has to know it. */
function readBuildNumber({ BUILD_NUMBER = '', ENVIRONMENT = 'DEVELOPMENT' }: NodeJS.ProcessEnv) {
  if (/^[1-9]\d*$/.test(BUILD_NUMBER)) return BUILD_NUMBER
  if (ENVIRONMENT === 'DEVELOPMENT') return '1'
  throw new Error('Set BUILD_NUMBER to a whole number above that of the last release.')
}

const buildNumber = readBuildNumber(process.env)

const extra = Object.fromEntries(settings.map((name) => [name, process.env[name]]))
const { ENVIRONMENT, CRITICAL_ALERTS, ONESIGNAL_APP_ID, SENTRY_DSN } = extra
const { BRANCH_KEY, BRANCH_DOMAIN, BRANCH_URI_SCHEME } = extra

type Plugins = NonNullable<ExpoConfig['plugins']>

// Expo's own, which the extension that receives pushes has to share.
const oldestIOS = '16.4'
const notificationIcon = './assets/notification-icon.png'
const pushMode = ENVIRONMENT === 'DEVELOPMENT' ? 'development' : 'production'
const remotePush: Plugins = ONESIGNAL_APP_ID
  ? [
      [
        'onesignal-expo-plugin',
        {
          mode: pushMode,
          smallIcons: [notificationIcon],
          iPhoneDeploymentTarget: oldestIOS,
          disableLocation: true,
        },
      ],
    ]
  : ['./native/withoutPushLocation']
const linkService: Plugins = BRANCH_KEY
  ? [['@config-plugins/react-native-branch', { apiKey: BRANCH_KEY, iosAppDomain: BRANCH_DOMAIN }]]
  : ['./native/withoutLinkService']
// A release uploads its source maps, which make the reports readable, and fails if it can't.
const crashReports: Plugins = SENTRY_DSN
  ? [
      [
        '@sentry/react-native/expo',
        { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT },
      ],
    ]
  : []
const linkDomains = BRANCH_KEY && BRANCH_DOMAIN ? [BRANCH_DOMAIN] : undefined

const config: ExpoConfig = {
  name: 'Ostiva',
  slug: 'ostiva',
  version,
  // Links of the earlier releases are still about.
  scheme: [BRANCH_URI_SCHEME ?? 'ostiva', 'torvanel', 'dorrowbank'],
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'org.example.ostiva',
    appleTeamId: process.env.APPLE_TEAM_ID,
    buildNumber,
    supportsTablet: true,
    associatedDomains: linkDomains?.map((domain) => `applinks:${domain}`),
    entitlements: {
      'com.apple.developer.usernotifications.time-sensitive': true,
      ...(CRITICAL_ALERTS && { 'com.apple.developer.usernotifications.critical-alerts': true }),
    },
  },
  android: {
    package: 'org.example.ostiva',
    versionCode: Number(buildNumber),
    // Health data stays on the phone.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#F8F3F6' },
    permissions: [
      'android.permission.health.READ_STEPS',
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.SCHEDULE_EXACT_ALARM',
    ],
    intentFilters: linkDomains?.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
    // Asked for by the template and by libraries, and used by nothing in the app.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // The first plugins work last, on what the others have made.
    './native/withoutUndefined',
    ...remotePush,
    ...linkService,
    [
      'react-native-notify-kit',
      { android: { icons: [{ name: 'reminder', path: notificationIcon, type: 'small' }] } },
    ],
    ['expo-local-authentication', { faceIDPermission: 'Unlock Ostiva with Face ID.' }],
    [
      'expo-secure-store',
      { configureAndroidBackup: true, faceIDPermission: 'Unlock Ostiva with Face ID.' },
    ],
    [
      'expo-build-properties',
      {
        android: { minSdkVersion: 26 },
        // Without scenes, an app that is built with Xcode 27 ends at its launch.
        ios: { deploymentTarget: oldestIOS, enableSceneSupport: true },
      },
    ],
    ['expo-splash-screen', { image: './assets/icon.png', backgroundColor: '#F8F3F6' }],
    ...crashReports,
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription: 'Ostiva adds your daily steps to your log.',
        // Nobody is ever asked this, but the App Store refuses the library without it.
        NSHealthUpdateUsageDescription: 'Ostiva reads your steps and changes nothing in Health.',
        background: false,
      },
    ],
    'react-native-health-connect',
    'react-native-google-fit',
    'expo-font',
    'expo-localization',
    'expo-sqlite',
    './native/withReleaseMemory',
    './native/withoutCloudBackup',
    './native/withoutNetworkCache',
  ],
  extra,
}

export default config
