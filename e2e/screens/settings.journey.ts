import { patients } from '@backend/accounts/patients'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { tour } from './support/tour'

const headingOfRow = {
  'Enter invite code': 'Invite code',
  Notifications: 'Notifications',
  'Touch ID': 'Biometrics',
  'Language preferences': 'Language preferences',
  'Country selection': 'Country selection',
  'Contact us': 'Contact Us',
}

const legalTexts = ['Privacy Policy', 'EULA', 'Terms and Conditions']

tour(
  'the settings',
  async ({ page, isEmpty, look, reach }) => {
    const settings = new SettingsPage(page)
    await settings.openFromMenu('My account')
    await look('list', settings.heading('Account and settings'))
    const rows = { ...headingOfRow, ...(!isEmpty && { 'My questionnaires': 'My questionnaires' }) }
    for (const [row, heading] of Object.entries(rows)) {
      await settings.button(row).click()
      await look(row, settings.heading(heading))
      await settings.back()
    }
    for (const row of legalTexts) {
      // One that can't be fetched keeps its spinner, with the way back open.
      await reach(row, page.getByText('This is the text of the local stand-in'), () =>
        settings.button(row).click(),
      )
      await settings.back()
    }
    await settings.button('Units').click()
    await look('units', settings.heading('Units'))
    await settings.button(/^Weight/).click()
    await look('units of weight', page.getByRole('menuitem'))
  },
  {
    settings: { BIOMETRY: 'Touch ID' },
    stored: { settings: { usersWithBiometrics: [patients.demo.email, patients.empty.email] } },
  },
)

tour('what lies behind the password', async ({ page, control, isEmpty, look, reach }) => {
  const settings = new SettingsPage(page)
  const { button, field, heading } = settings
  await settings.open('Account details')
  await look('check', button('View details'))
  await reach('account details', heading('Account details'), () => settings.passCheck())
  await settings.back()

  await button('Account details').click()
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  await look('reset address', button('Send email'))
  await reach('reset code', field('Code'), () => button('Send email').click())
  await field('Code').fill(await control.code(patients[isEmpty ? 'empty' : 'demo'].email))
  await reach('new password', field('New password'), () => button('Confirm code').click())

  await page.getByTestId('HomeTab').click()
  await settings.open('Cancer & Personal details')
  await reach('cancer details', heading('Cancer & Personal details'), () => settings.passCheck())
  await button(/^Ethnicity/).click()
  await look('ethnicities', page.getByRole('radio'))
})

tour('a word to the team', async ({ page, look, reach }) => {
  const settings = new SettingsPage(page)
  const { button, field } = settings
  await settings.openFromMenu('Contact support')
  await look('contact', field('Type your message here'))
  await field('Type your message here').fill('How do I add my clinic?')
  await button('Cancel').click()
  await look('throwing a message away', button('Return'))
  await button('Return').click()
  await reach('message sent', button('Finish'), () => button('Send').click())
})
