import assert from 'node:assert/strict'

import { patients } from '@backend/accounts/patients'
import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { programmes } from '@backend/programmes/programmes'
import { ann, NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { demo, enterCode, requestCode, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { invitedTo } from '@e2e/programmes/invitations'
import { Programmes } from '@e2e/programmes/pages/Programmes'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import type { Control } from '@e2e/support/Control'
import { eventually } from '@e2e/support/eventually'
import type { Journey } from '@e2e/support/journey'
import { saveSafely } from './support/forms'
import { askForFeedback, oneStepFromTheEnd } from './support/opinions'

const { email } = demo.record
const signedOut = { signedInAs: undefined }
const changeOfAccount = ['PATCH', '/current'] as const
const signIn = ({ page }: Journey) => new SignInPage(page).submit(email, demo.password)
const demoWith = (record: Partial<typeof demo.record>) => ({
  ...signedOut,
  prepare: (control: Control) => control.changeAccount(email, { record: { email, ...record } }),
})

/** Types into a field, which is to keep it, and names the button that saves. */
async function typed({ page }: Journey, name: string, text: string, save: string) {
  const { field, button } = new SettingsPage(page)
  await field(name).fill(text)
  return { kept: field(name), save: button(save) }
}

saveSafely({
  'a new account': {
    request: ['POST', '/register'],
    options: { ...signedOut, isNewcomer: true },
    async fill({ page }) {
      const pages = new NewcomerPages(page)
      await pages.skipPages()
      await pages.chooseRoleAndCountry(/^Carer/, 'USA')
      await pages.fillAccount()
      return { save: pages.button('Create account'), kept: pages.field('Confirm password') }
    },
  },
  'a sign-in': {
    request: ['POST', '/auth/login'],
    options: signedOut,
    async fill(journey) {
      await new SignInPage(journey.page).email().fill(email)
      return typed(journey, 'Password', demo.password, 'Continue')
    },
  },
  'the address of a forgotten password': {
    request: ['POST', '/reset_password/email/send_otp'],
    options: signedOut,
    async fill(journey) {
      await journey.page.getByRole('link', { name: 'Forgot your password?' }).click()
      return typed(journey, 'Enter your email', email, 'Confirm')
    },
  },
  'a one-time code': {
    request: ['POST', '/verify_otp'],
    options: signedOut,
    async fill(journey) {
      await signIn(journey)
      await requestCode(journey.page)
      return typed(journey, 'Type code', await journey.control.code(email), 'Confirm')
    },
  },
  'the wish for a code by e-mail': {
    request: ['POST', '/email/send_otp'],
    options: signedOut,
    async fill(journey) {
      await signIn(journey)
      await journey.page.getByRole('link', { name: 'Need help?' }).click()
      return { save: new SettingsPage(journey.page).button('Send code to my email') }
    },
  },
  'a renewed password': {
    request: ['POST', '/change-password'],
    options: {
      ...signedOut,
      prepare: (control) =>
        control.changeAccount(email, { passwordExpireDate: '2026-01-01T00:00:00Z' }),
    },
    async fill(journey) {
      await signIn(journey)
      await journey.page.getByLabel('New password').fill(ann.password)
      return typed(journey, 'Confirm password', ann.password, 'Update password')
    },
  },
  'a role': {
    request: changeOfAccount,
    options: { ...demoWith({ userRole: '' }), signedInAs: 'demo' },
    async fill({ page, control }) {
      // As it opens, the app tells the account its zone, which must not count as a save.
      await eventually(async () =>
        assert.ok((await control.requests()).includes('PATCH /api/v1/current')),
      )
      return { save: new SettingsPage(page).button(/^Carer/) }
    },
  },
  'a diagnosis': {
    request: changeOfAccount,
    options: demoWith({ signupCancerTypes: [], projects: [] }),
    async fill(journey) {
      const settings = new SettingsPage(journey.page)
      await signIn(journey)
      await enterCode(journey.page, journey.control)
      await settings.choose(/^Sex/, 'Female')
      return { save: settings.button('Continue'), kept: settings.button(/^Sex/) }
    },
  },
  'a change of name': {
    request: changeOfAccount,
    async fill(journey) {
      const settings = new SettingsPage(journey.page)
      await settings.open('Account details')
      await settings.passCheck()
      return typed(journey, 'First name', 'Thomas', 'Save')
    },
  },
  'a change of personal details': {
    request: changeOfAccount,
    async fill({ page }) {
      const settings = new SettingsPage(page)
      await settings.open('Cancer & Personal details')
      await settings.passCheck()
      await settings.choose(/^Ethnicity/, 'White Irish')
      return { save: settings.button('Save'), kept: settings.button(/^Ethnicity/) }
    },
  },
  'the wish for weekly e-mails': {
    request: changeOfAccount,
    options: {
      prepare: (control) =>
        control.changeAccount(patients.empty.email, {
          record: { email: patients.empty.email, weeklyEmailConsent: false },
        }),
    },
    fill: async ({ page }) => ({ save: new SettingsPage(page).button(/^Get your weekly stats/) }),
  },
  'an invite code': {
    request: ['POST', '/onboarding-code/check'],
    async fill(journey) {
      await new SettingsPage(journey.page).open('Enter invite code')
      return typed(journey, 'Invite Code', inviteCodes.valid, 'Continue')
    },
  },
  'a consent': {
    request: ['POST', '/manage-consent'],
    options: { prepare: invitedTo(programmes.steadySteps) },
    async fill({ page }) {
      const pages = new Programmes(page)
      await pages.readConsentOf(programmes.steadySteps)
      await pages.confirmation().click()
      return { save: pages.button('Participate') }
    },
  },
  'feedback on a course': {
    request: ['POST', '/feedback'],
    options: { prepare: oneStepFromTheEnd },
    async fill(journey) {
      await askForFeedback(journey.page)
      return typed(journey, 'Help us improve the app for you!', 'It helped me.', 'Submit')
    },
  },
})
