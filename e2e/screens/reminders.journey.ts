import { patients } from '@backend/accounts/patients'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { leaveAndReturn } from '@e2e/support/journey'
import { tour } from './support/tour'

const BOTH = [patients.demo.email, patients.empty.email]

tour(
  'arriving in another time zone',
  async ({ page, look, reach, untroubled, isEmpty }) => {
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
    await reach('question', page.getByText("We've noticed you're in a new timezone"), () =>
      leaveAndReturn(page),
    )
    await untroubled(() =>
      Promise.all([page.waitForResponse(/update-schedule/), press('Adjust schedule')]),
    )
    await look('confirmation', page.getByText('adjusted accordingly'))
    await page.getByTestId('timezoneChangeConfirmationModal_ModalCloseButton').click()
    await look('missed doses', page.getByText('You can still take this medication,'))
    await press('Confirm')
    if (isEmpty) return

    const schedule = await DailySchedule.open(page)
    await reach('logs with their zones', page.getByText('BST'), async () => {
      await schedule.day('2026-06-16').click()
      await page.getByRole('switch', { name: 'Show time zones' }).click()
    })
  },
  {
    homeZone: 'Europe/London',
    zone: 'Asia/Tokyo',
    async prepare(control) {
      for (const email of BOTH) {
        await carePlan(control, email).addMedication({
          name: 'Letrozole',
          schedule: { times: ['12:00'] },
        })
      }
    },
  },
)

tour(
  'asking to send reminders',
  async ({ page, look, untroubled }) => {
    const wizard = new Wizard(page)
    await untroubled(async () => {
      await DailySchedule.open(page)
      await wizard.begin('Tamoxifen', '20')
      await wizard.takeRegularly('Daily / multiple times a day')
      await wizard.remindAt('20:00')
    })
    await look('start and number of days', wizard.button('Done'))
    await untroubled(() => wizard.finish())
    await look('permission', page.getByTestId('AllowPushNotificationsPermission'))
  },
  { settings: { NOTIFICATIONS: 'ask' } },
)

tour(
  'a questionnaire that no reminder would tell of',
  async ({ page, look, clock, untroubled, isTroubled }) => {
    // The prompt comes once a day, and only with a fetched schedule.
    if (isTroubled) {
      await untroubled(async () => {
        await clock.advanceTo('2026-06-18T12:00+01:00')
        await leaveAndReturn(page)
        await page.getByTestId('upcomingQuestionnaires').waitFor()
      })
    }
    await look('prompt', page.getByRole('button', { name: 'Turn notifications on' }))
  },
  {
    settings: { NOTIFICATIONS: 'ask' },
    stored: { modalPrompt: { pushNotificationModal: { lastShownDate: null } } },
    async prepare(control) {
      for (const email of BOTH)
        await carePlan(control, email).addQuestionnaire({ date: '2026-06-18' })
    },
  },
)
