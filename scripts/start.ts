import { spawn } from 'node:child_process'

import { createDemoPatient } from '@backend/accounts/patients'
import { createServer } from '@backend/server'

const BACKEND_PORT = 5055
const APP_PORT = 8081

const { record, password } = createDemoPatient()

const welcome = `
  Ostiva is at     http://localhost:${APP_PORT}
  Sign in as       ${record.email}
  with password    ${password}

  The one-time code appears here when the app asks for it.
`

/** The stand-in backend and the app in the browser, together until one of them ends. */
async function start() {
  const backend = createServer({
    onCode: (email, code) => console.log(`\n  One-time code for ${email}: ${code}\n`),
  })
  await backend.listen({ port: BACKEND_PORT, host: 'localhost' })
  const app = spawn('expo', ['start', '--port', String(APP_PORT)], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: 'inherit',
  })
  app.on('exit', (code) => process.exit(code ?? 0))
  console.log(welcome)
}

start()
