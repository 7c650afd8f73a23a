import { spawn } from 'node:child_process'

import { patients } from '@backend/accounts/patients'
import { createServer } from '@backend/server'
import { phoneSettings } from './phoneSettings'

const BACKEND_PORT = 5055
const APP_PORT = 8081

const [platform, ...options] = process.argv.slice(2)

// A release is never led to the stand-in by default, and only a release reads `.env`.
const isRelease = options.some((option) => /release/i.test(option))

const inBrowser = {
  command: ['start', '--port', String(APP_PORT)],
  host: 'localhost',
  settings: { EXPO_OFFLINE: '1' },
  whereabouts: `at     http://localhost:${APP_PORT}`,
}

const onPhone = () => ({
  command: [`run:${platform}`, ...options],
  host: '0.0.0.0',
  settings: isRelease ? {} : { ...phoneSettings(platform, BACKEND_PORT), EXPO_NO_DOTENV: '1' },
  whereabouts: `being built for ${platform}`,
})

const welcome = (whereabouts: string) => `
  Ostiva is ${whereabouts}
  Sign in as       ${patients.demo.email}
  with password    ${patients.demo.password}

  The one-time code appears here when the app asks for it.
`

/** The stand-in backend and the app, in the browser or on a phone, until one of them ends. */
async function start() {
  const { command, host, settings, whereabouts } = platform ? onPhone() : inBrowser
  const backend = createServer({
    onCode: (email, code) => console.log(`\n  One-time code for ${email}: ${code}\n`),
  })
  await backend.listen({ port: BACKEND_PORT, host })
  const app = spawn('expo', command, {
    env: { ...settings, ...process.env, EXPO_NO_TELEMETRY: '1' },
    stdio: 'inherit',
  })
  app.on('exit', (code) => process.exit(code ?? 0))
  console.log(welcome(whereabouts))
}

start()
