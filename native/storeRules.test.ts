import { spawnSync } from 'node:child_process'

/** What the plugins make of the two projects. */
function introspect(settings = {}) {
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json']
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', CI: '1', ...settings }
  const { stdout } = spawnSync(process.execPath, command, { env, encoding: 'utf8' })
  return JSON.parse(stdout)._internal.modResults
}

const { ios, android } = introspect()

test('the stores find a reason for all that the libraries could ask of the user', () => {
  // The health library can write, and the App Store doesn't look whether the app does.
  expect(ios.infoPlist).toMatchObject({
    NSHealthShareUsageDescription: expect.stringMatching(/\w/),
    NSHealthUpdateUsageDescription: expect.stringMatching(/\w/),
  })
  expect(android.manifest.manifest['uses-permission']).toContainEqual({
    $: { 'android:name': 'android.permission.READ_MEDIA_IMAGES', 'tools:node': 'remove' },
  })
})

test('a profile has to know only the entitlements that the build is set up for', () => {
  const criticalAlerts = 'com.apple.developer.usernotifications.critical-alerts'
  expect(ios.entitlements).not.toHaveProperty(['com.apple.developer.associated-domains'])
  expect(ios.entitlements).not.toHaveProperty([criticalAlerts])
  const granted = introspect({ CRITICAL_ALERTS: 'yes' }).ios.entitlements
  expect(granted).toHaveProperty([criticalAlerts], true)
})
