const isoDay = new Intl.DateTimeFormat('sv')

// What the browser build is told about its surroundings. A journey may set some of it beforehand.
globalThis.buildSettings = {
  API_HOST: 'http://localhost:5055/',
  API_HOST_LOCAL: 'http://localhost:5055/',
  APP_VERSION: '3.12.0',
  ENVIRONMENT: 'DEVELOPMENT',
  ENV_NAME: 'Local',
  SUPPORT_MAILBOX: 'support@example.org',
  THE_KELBRIN_PARDOLLOW_HOTLINE: 'tel:+441632960123',
  THE_KELBRIN_PARDOLLOW_HOTLINE_TEXT: '01632 960123',
  DATA_PROTECTION_MAILBOX: 'privacy@example.org',
  SAMPLE_EMAIL: 'name@example.com',
  SHARED_URL: 'https://example.org/app',
  PRIVACY_POLICY_WEB_LINK: 'https://example.org/privacy',
  FITBIT_CLIENT_ID: 'stand-in',
  FITBIT_AUTH_PAGE: 'http://localhost:5055/services/fitbit/authorize',
  FITBIT_AUTH_LINK: 'https://links.example.org/fitbit',
  GOOGLE_FIT_STORE_LINK:
    'https://play.google.com/store/apps/details?id=com.google.android.apps.fitness',
  // What the browser's health store has counted in the last month, by day.
  STEPS_BY_DAY: JSON.stringify(
    Object.fromEntries(
      Array.from({ length: 32 }, (_, daysAgo) => {
        const day = new Date(Date.now() - daysAgo * 86_400_000)
        return [isoDay.format(day), 3000 + ((day.getDate() * 1370) % 5200)]
      }),
    ),
  ),
  // /?health=refused makes connecting that store end so; "absent", "failing" and "unreadable" too.
  HEALTH_STORE: new URLSearchParams(location.search).get('health') ?? undefined,
  BRANCH_DOMAIN: 'links.example.org',
  INVITE_CODE_LINK: 'https://links.example.org/invite',
  POSTHOG_PROJECT_ID: '1',
  // /?showcase=buttons shows the controls of the kit, /?text=1.5 enlarges every text.
  SHOWCASE: new URLSearchParams(location.search).get('showcase') ?? undefined,
  TEXT_SCALE: new URLSearchParams(location.search).get('text') ?? undefined,
  // /?biometry=Touch ID gives the browser a sensor to unlock with; "Face ID" is another.
  BIOMETRY: new URLSearchParams(location.search).get('biometry') ?? undefined,
  // /?notifications=ask makes the browser ask for the permission, as a phone does.
  NOTIFICATIONS: new URLSearchParams(location.search).get('notifications') ?? undefined,
  ...globalThis.buildSettings,
}
