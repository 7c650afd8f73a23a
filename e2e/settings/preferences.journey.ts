import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { journey, readMessage } from '@e2e/support/journey'
import { SettingsPage } from './pages/SettingsPage'

const { email } = patients.empty
const patch = { path: 'api/v1/current', method: 'PATCH', times: 1 }

journey(
  'the app follows a change of language and units at once, and shows the country',
  async ({ page, control, reopen }) => {
    const settings = new SettingsPage(page)
    await settings.open('Country selection')
    await page.getByRole('radio', { name: 'UK/Ireland', checked: true, disabled: true }).waitFor()
    await settings.back()

    await settings.button('Units').click()
    await control.fail({ ...patch, status: 204 })
    await settings.chooseUnit('Temperature', 'Fahrenheit (°F)')
    await settings.button('Temperature °C').waitFor()
    await settings.chooseUnit('Temperature', 'Fahrenheit (°F)')
    await settings.button('Temperature °F').waitFor()
    assert.equal((await control.account(email)).record.temperatureUnit, 'fahrenheit')
    await settings.back()

    await settings.button('Language preferences').click()
    assert.ok(await settings.button('Save').isDisabled())
    await page.getByRole('radio', { name: 'English US' }).click()
    await settings.button('Save').click()
    await settings.button('Account details').click()
    await page.getByRole('link', { name: 'Forgot your password?' }).click()
    await settings.field('Type email').clear()
    await settings.field('Type email').blur()
    await page.getByText('Email is required').waitFor()

    const restarted = await reopen()
    await new SettingsPage(restarted).open('Language preferences')
    await restarted.getByRole('radio', { name: 'English US', checked: true }).waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'the account ends as the switches of its consents show',
  async ({ page, control }) => {
    const settings = new SettingsPage(page)
    await settings.open('Notifications')
    await control.fail({ ...patch, delay: 2000 })
    await settings.switch('Other email marketing', false).click()
    await readMessage(page)
    await settings.switch('Other email marketing', true).click()
    const lastAnswer = page.waitForResponse(
      (answer) => !!answer.request().postData()?.includes('weekly'),
    )
    await settings.switch('Weekly summary', true).click()
    await lastAnswer
    const { marketingConsent, weeklyEmailConsent } = (await control.account(email)).record
    assert.deepEqual([marketingConsent, weeklyEmailConsent], [false, false])
    assert.ok(await settings.switch('Other email marketing', false).isVisible())

    await control.fail({ ...patch, status: 400, body: { msg: 'Not now, please' } })
    await settings.switch('Weekly summary', false).click()
    await page.getByText('Not now, please').waitFor()
    await settings.switch('Weekly summary', false).waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'terms that arrive late do not show as the privacy policy',
  async ({ page, control }) => {
    const settings = new SettingsPage(page)
    await control.fail({ path: 'terms-conditions', delay: 1500 })
    const terms = page.waitForResponse(/terms-conditions/)
    await settings.open('Terms and Conditions')
    await settings.back()
    await settings.button('Privacy Policy').click()
    await (await terms).finished()

    await page
      .getByTestId('privacyModal')
      .getByRole('heading', { name: 'Privacy policy' })
      .waitFor()
    assert.equal(await settings.heading('Terms and conditions').count(), 0)
    assert.equal(await settings.button('Accept').count(), 0)
  },
  { signedInAs: 'empty' },
)
