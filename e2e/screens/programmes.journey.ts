import { patients } from '@backend/accounts/patients'
import { programmes } from '@backend/programmes/programmes'
import { Programmes } from '@e2e/programmes/pages/Programmes'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { leaveAndReturn } from '@e2e/support/journey'
import { tour } from './support/tour'

const { steadySteps } = programmes

tour('a programme', async ({ page, control, isEmpty, look, reach, untroubled }) => {
  const pages = new Programmes(page)
  const settings = new SettingsPage(page)
  await settings.open('Enter invite code')
  await reach('invitation', pages.invitation(steadySteps), () => pages.enterCode(steadySteps.code))
  await pages.putOffInvitation()
  await page.getByTestId('HomeTab').click()
  await pages.button('Join now').scrollIntoViewIfNeeded()
  await look('invitation on Home', pages.button('Join now'))
  await pages.button('Join now').click()
  await pages.readConsentOf(steadySteps)
  await look('consent', pages.confirmation())
  await untroubled(async () => {
    // Joining a programme fetches its articles.
    await Promise.all([page.waitForResponse(/feed\/projects/), pages.participate()])
    await pages.details().waitFor()
    await page.getByTestId('HomeTab').click()
  })

  await settings.open(steadySteps.name)
  await look('details', pages.details())
  await pages.button('View consent message').click()
  await look('consent message', settings.heading('Consent Message'))
  await settings.back()
  await pages.details().getByRole('button', { name: 'Read more', exact: true }).click()
  await look('articles', page.getByTestId('projectArticlesList').getByText('A short walk counts'))
  await settings.back()

  const { email } = patients[isEmpty ? 'empty' : 'demo']
  const { record } = await control.account(email)
  const projects = record.projects?.map((one) => ({ ...one, status: 'Consent withdrawn' as const }))
  await control.changeAccount(email, { record: { email, projects } })
  await reach('consent withdrawn', pages.text(/You have withdrawn/), () => leaveAndReturn(page))
})
