/** What a build is told about its surroundings. A setting that a build does not define is absent. */
export type BuildSettings = Partial<Record<SettingName, string>> & { API_HOST: string }

export type SettingName =
  | 'API_HOST'
  | 'APP_VERSION'
  | 'ENVIRONMENT'
  | 'ENV_NAME'
  | 'IS_E2E_ENV'
  | 'SUPPORT_MAILBOX'
  | 'DATA_PROTECTION_MAILBOX'
  | 'SAMPLE_EMAIL'
  | 'SHARED_URL'
  | 'STAFF_EMAIL_DOMAIN'
  | 'SECOND_STAFF_EMAIL_DOMAIN'
  | 'TEXT_SCALE'
  | 'SHOWCASE'
  | 'MIXPANEL_TOKEN'
  | 'MIXPANEL_HOST'
  | 'POSTHOG_TOKEN'
  | 'POSTHOG_HOST'
  | 'POSTHOG_PROJECT_ID'
  | 'SENTRY_DSN'
