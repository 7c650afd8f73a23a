import { patients } from '@backend/accounts/patients'
import { Home } from '@e2e/dashboard/pages/Home'
import { Tour } from '@e2e/dashboard/pages/Tour'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { tour } from './support/tour'

const exercises = ['Quick anxiety relief', 'Sleep well', 'Breathing relaxation']

tour('Home', async ({ page, look, reach }) => {
  const home = new Home(page)
  const { button } = new SettingsPage(page)
  await look('home', home.card('Track your well-being'))

  const exercise = page.getByTestId('breathing-modal')
  for (const name of exercises) {
    await home.card(name).click()
    await look(name, exercise)
    await exercise.getByRole('button', { name: 'Close' }).click()
  }

  await button('Menu').click()
  await look('menu', page.getByTestId('sideMenu'))
  // A page that can't be fetched keeps its spinner, with the way back open.
  await reach('instructions', page.getByText('What the app is for'), () =>
    page.getByTestId('faqButton').click(),
  )
})

tour(
  'the tutorial',
  async ({ page, look }) => {
    const coachMarks = new Tour(page)
    await page.getByTestId('ScheduleTab').click()
    for (const [index, tab] of ['Schedule', 'Track', 'Reports', 'Articles', 'Home'].entries()) {
      await coachMarks.shows(index + 1, tab)
      await look(`on ${tab}`, coachMarks.message())
      await coachMarks.press(tab === 'Home' ? 'Finish tour' : 'Next')
    }
  },
  { stored: { tutorial: { isTutorialActive: true, currentStep: 0 } } },
)

tour(
  'Home in the first days',
  async ({ page, look }) => {
    const card = new Home(page).card('Add more details')
    await card.scrollIntoViewIfNeeded()
    await look('cards for a newcomer', card)
  },
  {
    async prepare(control) {
      const newcomer = { dateCreated: '2026-06-17T08:00:00Z', weeklyEmailConsent: false }
      for (const { email } of [patients.demo, patients.empty])
        await control.changeAccount(email, { record: { email, ...newcomer } })
    },
  },
)
