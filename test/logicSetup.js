/* global jest */
jest.mock('../src/platform/keyValueStorage', () => require('./phoneServices'))
jest.mock('../src/platform/secureStore', () => require('./phoneServices'))
jest.mock('../src/platform/network', () => require('./phoneServices'))

globalThis.buildSettings = { API_HOST: 'https://api.test/', ENV_NAME: 'Test' }
