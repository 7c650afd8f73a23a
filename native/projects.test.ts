import { spawnSync } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

const app = mkdtempSync(join(tmpdir(), 'native-projects-'))
for (const part of ['app.config.ts', 'package.json', 'assets', 'native']) {
  cpSync(part, join(app, part), { recursive: true })
}
symlinkSync(resolve('node_modules'), join(app, 'node_modules'))
afterAll(() => rmSync(app, { recursive: true }))

const everyKey = {
  ONESIGNAL_APP_ID: 'an-id',
  BRANCH_KEY: 'a-key',
  BRANCH_DOMAIN: 'links.example.org',
  SENTRY_DSN: 'https://key@example.org/1',
}

/** Fails unless the plugins find in the templates of both phones what they are to change. */
function makeProjects(keys: object) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'prebuild', '--no-install'],
    {
      cwd: app,
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', CI: '1', ...keys },
      encoding: 'utf8',
    },
  )
  expect(status === 0 ? 'made' : stdout + stderr).toBe('made')
  return (file: string) => readFileSync(join(app, file), 'utf8')
}

test.each([
  ['no key', {}],
  ['every key', everyKey],
])('the stores can take what is built with %s', (_, keys) => {
  const read = makeProjects(keys)
  // The App Store refuses an app that could ask where the user is and gives no reason.
  expect(read('android/gradle.properties')).toContain('onesignal.disableLocation=true')
  expect(read('ios/Podfile')).toContain("ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'")
  // It would be the name of the team that signs.
  expect(read('ios/Ostiva.xcodeproj/project.pbxproj')).not.toContain('undefined')
})
