import { patients } from '@backend/accounts/patients'
import { leaveAndReturn } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { failureOn } from './support/retry'
import { tour } from './support/tour'

tour('the daily log and feelings', async ({ page, look, untroubled, isTroubled }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  const log = await new DailyLog(page).open()
  await look('daily log', isTroubled ? failureOn(page) : log.row('SYMPTOMS'))
  await log.customise()
  await look('what to track', page.getByRole('switch'))
  await press('Save')

  const another = page.getByRole('button', { name: 'Log how you feel' })
  const slider = page.getByRole('slider')
  await log.row('FEELING').click()
  await another.or(slider).waitFor()
  if (await another.isVisible()) await another.click()
  await look('feeling', slider)
  await slider.press('Home')
  await press('Save and continue')
  await look('struggling', page.getByText('Are you struggling?'))
  await untroubled(async () => {
    await press('Back to Daily log')
    await page
      .getByRole('listitem')
      .or(log.row('FEELING'))
      .getByText('0% in control', { exact: true })
      .filter({ visible: true })
      .waitFor()
  })
  if (!(await another.isVisible())) await log.row('FEELING').click()
  await look('feelings of the day', another)
  await page.getByTestId('deleteLoggedFeeling0').click()
  await look('deleting a log', page.getByRole('dialog'))
})

tour(
  'symptoms',
  async ({ page, look, untroubled, isTroubled }) => {
    const dialog = page.getByRole('dialog')
    const symptoms = await new Symptoms(page).open()
    const visit = async (name: string, opener: string, closer: string) => {
      await symptoms.press(opener)
      await look(name, dialog)
      await dialog.getByRole('button', { name: closer, exact: true }).click()
      await dialog.waitFor({ state: 'detached' })
    }
    await look('day', isTroubled ? failureOn(page) : symptoms.button('Add symptom'))
    await symptoms.press('Add symptom')
    await look('choice', symptoms.button('Anxiety'))
    await visit('suggestion', 'Add', 'Close')
    await symptoms.press('Edit prioritised symptoms')
    await look('favourites', symptoms.favourite('Anxiety'))
    await untroubled(() => symptoms.press('Save'))
    await visit('a priority', 'Why Bleeding is prioritised', 'OK')
    await visit('a favourite', 'Why Back pain is prioritised', 'OK')

    await symptoms.search('Diarrhoea')
    await symptoms.press('Diarrhoea')
    await symptoms.grade(3).click()
    await look('grades', symptoms.grade(3))
    await symptoms.press('Next')
    await symptoms.notes().fill('Since the evening meal')
    await look('details', symptoms.notes())
    await untroubled(() => symptoms.press('Save'))
    await look('warning', symptoms.button('I understand'))
    await symptoms.press('I understand')
    await dialog.waitFor({ state: 'detached' })

    const logged = symptoms.button(/Diarrhoea Grade 3/)
    await look('day with a new log', logged)
    await logged.click()
    await look('a log', symptoms.button('Edit'))
    await symptoms.press('Edit')
    await look('editing', symptoms.grade(3))
    await symptoms.press('Next')
    await symptoms.press('Delete this symptom')
    await look('deleting', symptoms.button('Yes, delete this log'))
  },
  {
    async prepare(control) {
      const favourites = { priorities: ['BLEEDING'], own: ['BACK_PAIN'] }
      for (const { email } of [patients.demo, patients.empty]) {
        await control.send('PATCH', `favourites/${email}`, favourites)
      }
    },
  },
)

tour('the check-in', async ({ page, clock, look, untroubled }) => {
  const symptoms = new Symptoms(page)
  await untroubled(async () => {
    await symptoms.open()
    await symptoms.begin('Headache', 2)
    await symptoms.press('Save')
    await symptoms.button(/^10:\d\d Headache/).waitFor()
  })
  await clock.advanceTo('2026-06-18T08:00+01:00')
  await leaveAndReturn(page)
  await look('question', page.getByTestId('logSymptomModal'))
  await symptoms.grade(3).click()
  await symptoms.press('Save')
  await look('warning', symptoms.button('I understand'))
})
