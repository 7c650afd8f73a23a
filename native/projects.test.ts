import { spawnSync } from 'node:child_process'
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

const app = mkdtempSync(join(tmpdir(), 'native-projects-'))
afterAll(() => rmSync(app, { recursive: true }))

test('the plugins find in the templates of both phones what they are to change', () => {
  for (const part of ['app.config.ts', 'package.json', 'assets', 'native']) {
    cpSync(part, join(app, part), { recursive: true })
  }
  symlinkSync(resolve('node_modules'), join(app, 'node_modules'))
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'prebuild', '--no-install'],
    { cwd: app, env: { ...process.env, EXPO_OFFLINE: '1', CI: '1' }, encoding: 'utf8' },
  )
  expect(status === 0 ? 'made' : stdout + stderr).toBe('made')
})
