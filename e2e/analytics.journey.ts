import { strict as assert } from 'node:assert'

import type { Told } from '../backend/analyticsRoutes'
import { journey } from './journey'
import type { Journey } from './journey'
import { SignInPage, demo, signIn } from './pages/SignInPage'

// The libraries send what they have gathered every ten seconds.
const GATHERING_TIME = 11_000
// A button takes no second press within this time.
const HASTY_PRESS_TIME = 1000

/** Moves the page's clock until the services have heard enough. */
async function waitForTold({ page, control }: Journey, isEnough: (told: Told) => boolean) {
  for (let attempt = 0; attempt < 20; attempt += 1) {
    await page.clock.fastForward(GATHERING_TIME)
    await new Promise((resolve) => setTimeout(resolve, 100))
    const told = await control.told()
    if (isEnough(told)) return told
  }
  throw new Error(`The services heard only ${JSON.stringify(await control.told(), null, 2)}`)
}

journey(
  'a sign-in tells the services who uses which screen, and nothing that was typed',
  async (walk) => {
    const { page, control } = walk
    await page.clock.install()
    await page.reload()
    await control.fail({ path: 'login', status: 500, times: 1 })
    await new SignInPage(page).submit(demo.record.email, demo.password)
    await page.getByRole('alert').waitFor()
    await page.clock.fastForward(HASTY_PRESS_TIME)
    await signIn(page, control)

    const told = await waitForTold(
      walk,
      ({ events, captures }) =>
        events.some(({ event }) => event === 'signedInSuccessfully') && captures.length > 0,
    )
    const event = (name: string) => told.events.find((one) => one.event === name)!.properties
    const capture = (name: string) => told.captures.find((one) => one.event === name)!

    assert.equal(event('openedSignIn')['Is new user'], false)
    assert.match(String(event('openedSignIn').Environment), /^http:/)
    assert.ok(Number(event('stayedOnSignIn').$duration) > 0)
    assert.equal(event('signedInSuccessfully').distinct_id, String(demo.id))
    assert.equal(capture('$identify').distinct_id, String(demo.id))
    assert.deepEqual(capture('set_device_properties').properties.$set, {
      'Device ID': 'browser',
      'Device OS': 'web',
    })
    const [report] = told.reports
    assert.equal(report.message, 'Application caught a 500+ error')
    assert.equal(report.tags?.actionType, 'SIGNIN_REQUEST')

    const everything = JSON.stringify(told)
    assert.ok(!everything.includes(demo.password))
    // Only the user's profile knows the address.
    assert.ok(!JSON.stringify({ ...told, profiles: [] }).includes(demo.record.email))
    assert.doesNotMatch(everything, /(access|refresh)-[0-9a-f]{8}/)
  },
  { withAnalytics: true },
)
