/* global jest */
jest.mock('../src/platform/keyValueStorage', () => require('./phoneServices'))
jest.mock('../src/platform/secureStore', () => require('./phoneServices'))
jest.mock('../src/platform/network', () => require('./phoneServices'))
jest.mock('../src/platform/browserStore', () => require('./phoneServices'))

globalThis.buildSettings = {
  API_HOST: 'https://api.test/',
  APP_VERSION: '3.10.0',
  ENV_NAME: 'Test',
  POSTHOG_PROJECT_ID: '1',
}
// Animations ask for it while they load.
globalThis.__DEV__ = false
