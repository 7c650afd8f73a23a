import { strict as assert } from 'node:assert'

import type { Told } from '@backend/core/analyticsRoutes'
import { demo, signIn, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'

// A button takes no second press within this time.
const HASTY_PRESS_TIME = 1000

const capturesOf = ({ captures }: Told, name: string) =>
  captures.filter(({ event }) => event === name)
const visitsOf = (told: Told, screen: string) =>
  capturesOf(told, '$screen').filter(({ properties }) => properties.$screen_name === screen)

function checkSignIn(told: Told) {
  const [opened] = eventsOf(told, 'openedSignIn')
  assert.equal(opened['Is new user'], false)
  assert.match(String(opened.Environment), /^http:/)
  assert.ok(Number(eventsOf(told, 'stayedOnSignIn')[0].$duration) > 0)

  const user = String(demo.id)
  assert.equal(eventsOf(told, 'signedInSuccessfully')[0].distinct_id, user)
  assert.equal(capturesOf(told, '$identify')[0].distinct_id, user)
  assert.deepEqual(capturesOf(told, 'set_device_properties')[0].properties.$set, {
    'Device ID': 'browser',
    'Device OS': 'web',
  })
}

function checkReport({ reports: [report] }: Told) {
  assert.equal(report.message, 'Application caught a 500+ error')
  assert.equal(report.tags?.actionType, 'SIGNIN_REQUEST')
}

function checkSecrets({ profiles, ...usage }: Told) {
  const everything = JSON.stringify([profiles, usage])
  assert.ok(!everything.includes(demo.password))
  assert.doesNotMatch(everything, /(access|refresh)-[0-9a-f]{8}/)
  // The address stands in the user's own profile, and nowhere else.
  assert.equal(profiles[0].$distinct_id, String(demo.id))
  assert.ok(!JSON.stringify(usage).includes(demo.record.email))
}

journey(
  'the services hear who uses which screen, nothing that was typed, and of nobody after a sign-out',
  async (walk) => {
    const { page, control } = walk
    await control.fail({ path: 'login', status: 500, times: 1 })
    await new SignInPage(page).submit(demo.record.email, demo.password)
    await page.getByRole('alert').waitFor()
    await page.clock.fastForward(HASTY_PRESS_TIME)
    await signIn(page, control)
    const told = await waitForTold(
      walk,
      (heard) => heard.profiles.length > 0 && capturesOf(heard, '$identify').length > 0,
    )
    checkSignIn(told)
    checkReport(told)
    checkSecrets(told)
    await leaveAndReturn(page)

    await page.getByRole('button', { name: 'Menu' }).click()
    await page.getByRole('button', { name: 'Sign out' }).click()
    await new SignInPage(page).continue().waitFor()
    const after = await waitForTold(
      walk,
      (heard) => eventsOf(heard, 'openedSignIn').length > 1 && visitsOf(heard, 'SignIn').length > 1,
    )
    assert.notEqual(eventsOf(after, 'openedSignIn')[1].distinct_id, String(demo.id))
    assert.notEqual(visitsOf(after, 'SignIn')[1].distinct_id, String(demo.id))

    await leaveAndReturn(page)
    await control.fail({ path: 'login', status: 500, times: 1 })
    await new SignInPage(page).submit('bob@example.org', demo.password)
    const { reports } = await waitForTold(walk, (heard) => heard.reports.length > 1)
    assert.deepEqual(
      reports[1].breadcrumbs?.map(({ message }) => message),
      ['App was opened'],
    )
    assert.ok(!JSON.stringify(reports[1]).includes(demo.record.email))
  },
  { withAnalytics: true },
)
