import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { confirmCode, requestCode, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey, readMessage } from '@e2e/support/journey'
import { SettingsPage } from './pages/SettingsPage'

const { email, password } = patients.empty
const NEW_ADDRESS = 'tom@example.org'

journey(
  'a patient changes the address behind the password, carries on, and signs in with the new one',
  async ({ page, control, reopen }) => {
    const settings = new SettingsPage(page)
    await settings.open('Account details')
    await settings.passCheck('not-the-password')
    await page.getByText('Wrong credentials').waitFor()
    await readMessage(page)
    await settings.passCheck()

    await settings.field('Email').fill(patients.demo.email)
    await settings.button('Save').click()
    await page.getByText('This email is already in use').waitFor()
    await readMessage(page)
    await settings.field('Email').fill('Tom@Example.org')
    await settings.button('Save').click()
    await settings.isAtList()
    await settings.button('Units').click()
    await settings.chooseUnit('Weight', 'Pounds (lbs)')
    await settings.button('Weight lbs').waitFor()

    await control.changeTokens('access', 'expire')
    const restarted = await reopen()
    await new SettingsPage(restarted).openFromMenu('Sign out')
    await new SignInPage(restarted).submit(NEW_ADDRESS, password)
    await requestCode(restarted)
    await confirmCode(restarted, await control.code(NEW_ADDRESS))
    await restarted.getByTestId('HomeTab').waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'a finger opens the account details, also after a change of the address',
  async ({ page, context }) => {
    let prompts = 0
    context.on('dialog', (prompt) => {
      prompts += 1
      return prompt.accept()
    })
    const settings = new SettingsPage(page)
    await settings.open('Account details')
    await settings.field('Email').fill(NEW_ADDRESS)
    await settings.button('Save').click()
    await settings.isAtList()

    prompts = 0
    await settings.button('Account details').click()
    assert.equal(await settings.field('Email').inputValue(), NEW_ADDRESS)
    assert.equal(prompts, 1)
  },
  {
    signedInAs: 'empty',
    settings: { BIOMETRY: 'Touch ID' },
    stored: { settings: { usersWithBiometrics: [email] } },
  },
)

journey(
  'a carer, who has no cancer details, resets the password on the way to the account',
  async ({ page, control }) => {
    const newPassword = 'Better2remember!'
    const settings = new SettingsPage(page)
    await settings.openFromMenu('My account')
    await settings.button('Account details').waitFor()
    assert.equal(await settings.button('Cancer & Personal details').count(), 0)

    await settings.button('Account details').click()
    await page.getByRole('link', { name: 'Forgot your password?' }).click()
    await settings.button('Send email').click()
    await settings.button(/send it again/).click()
    await page.getByText('The new code was sent to your email').waitFor()
    await settings.field('Code').fill(await control.code(email))
    await settings.button('Confirm code').click()
    await settings.field('New password').fill(newPassword)
    await settings.field('Confirm password').fill(newPassword)
    await settings.button('Save new password').click()
    await page.getByText('Password changed successfully!').waitFor()

    await settings.passCheck(newPassword)
    await settings.heading('Account details').waitFor()
    await settings.back()
    await settings.isAtList()
  },
  {
    signedInAs: 'empty',
    prepare: (control) => control.changeAccount(email, { record: { email, userRole: 'CARER' } }),
  },
)

const known = { cancerType: 'LUNG', diagnosisDate: '2025-11-03', cancerStage: 'STAGE_2' }

journey(
  'diagnosis dates and stages survive every later save',
  async ({ page, control }) => {
    const settings = new SettingsPage(page)
    await settings.open('Cancer & Personal details')
    await settings.passCheck()
    await settings.button(/^Type of cancer/).click()
    await page.getByRole('checkbox', { name: 'Bowel' }).click()
    await settings.button('Select').click()
    await settings.sheetCloses()
    await settings.choose('Current stage, Select current stage', 'Stage 1')
    await settings.choose(/^Ethnicity/, 'White Irish')
    await settings.button('Save').click()
    await settings.isAtList()

    await settings.button('Account details').click()
    await settings.passCheck()
    await settings.field('First name').fill('Thomas')
    await settings.button('Save').click()
    await settings.isAtList()

    const { cancerTypes, ethnicity, dob, firstName } = (await control.account(email)).record
    assert.deepEqual(cancerTypes, [known, { cancerType: 'BOWEL', cancerStage: 'STAGE_1' }])
    assert.deepEqual([ethnicity, dob, firstName], ['WHITE_IRISH', '1971-05-14', 'Thomas'])
  },
  {
    signedInAs: 'empty',
    zone: 'America/Los_Angeles',
    prepare: (control) => control.changeAccount(email, { record: { email, cancerTypes: [known] } }),
  },
)
