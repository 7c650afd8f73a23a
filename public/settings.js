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
  POSTHOG_PROJECT_ID: '1',
  // /?showcase=buttons shows the controls of the kit, /?text=1.5 enlarges every text.
  SHOWCASE: new URLSearchParams(location.search).get('showcase') ?? undefined,
  TEXT_SCALE: new URLSearchParams(location.search).get('text') ?? undefined,
  // /?biometry=Touch ID gives the browser a sensor to unlock with; "Face ID" is another.
  BIOMETRY: new URLSearchParams(location.search).get('biometry') ?? undefined,
  ...globalThis.buildSettings,
}
