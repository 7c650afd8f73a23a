import { spawnSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { phoneSettings } from '../scripts/phoneSettings'

const app = mkdtempSync(join(tmpdir(), 'native-build-'))
afterAll(() => rmSync(app, { recursive: true }))

/** The step of Gradle and Xcode that writes the settings into the app. */
const writeSettings = (settings: object) =>
  spawnSync(process.execPath, ['node_modules/expo-constants/scripts/getAppConfig.js', '.', app], {
    env: { NODE_ENV: 'production', EXPO_NO_DOTENV: '1', ...settings },
    encoding: 'utf8',
  })

const API_HOST = 'https://api.example.org/'

const forThePublic = {
  ENVIRONMENT: 'PRODUCTION',
  API_HOST,
  SUPPORT_MAILBOX: 'support@example.org',
  DATA_PROTECTION_MAILBOX: 'privacy@example.org',
  SAMPLE_EMAIL: 'name@example.org',
  APP_STORE_LINK: 'https://apple.example.org/',
  PLAY_STORE_LINK: 'https://google.example.org/',
  BUILD_NUMBER: '7',
}

test.each([
  [{ API_HOST }, 'Set ENVIRONMENT for this build'],
  [
    { ENVIRONMENT: 'PRODUCTION' },
    'Set API_HOST, SUPPORT_MAILBOX, DATA_PROTECTION_MAILBOX, SAMPLE_EMAIL, APP_STORE_LINK, PLAY_STORE_LINK for this build',
  ],
  [{ ENVIRONMENT: 'production', API_HOST }, 'ENVIRONMENT is "production"'],
  [{ ...forThePublic, API_HOST: 'http://api.example.org/' }, 'by https'],
  [{ ...forThePublic, BUILD_NUMBER: '' }, 'Set BUILD_NUMBER'],
  [{ ENVIRONMENT: 'STAGING', API_HOST, BUILD_NUMBER: '1.2' }, 'Set BUILD_NUMBER'],
  [
    { ENVIRONMENT: 'STAGING', API_HOST, API_HOST_PRODUCTION: 'http://api.example.org/' },
    'by https',
  ],
])('a build for a phone with only %j fails', (settings, word) => {
  const { status, stderr } = writeSettings(settings)
  expect(status).not.toBe(0)
  expect(stderr).toContain(word)
})

test('a build for the public is made', () => {
  expect(writeSettings(forThePublic).status).toBe(0)
})

test('a build to try on Android finds the stand-in outside the phone', () => {
  expect(writeSettings(phoneSettings('android', 5055)).status).toBe(0)
  expect(JSON.parse(readFileSync(join(app, 'app.config'), 'utf8')).extra).toMatchObject({
    ENVIRONMENT: 'DEVELOPMENT',
    API_HOST: expect.stringMatching(/^http:\/\/(?!127\.)[\d.]+:5055\/$/),
  })
})
