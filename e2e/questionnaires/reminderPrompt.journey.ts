import assert from 'node:assert/strict'

import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { journey } from '@e2e/support/journey'

journey(
  'with a questionnaire due tomorrow and notifications off, the prompt comes once that day',
  async ({ page, clock, reopen }) => {
    await page.getByText(/^Tomorrow you will receive a questionnaire/).waitFor()
    await page.getByTestId('upcomingQuestionnaires_ModalCloseButton').click()
    await page.getByTestId('upcomingQuestionnaires').waitFor({ state: 'detached' })

    const later = await reopen()
    await DailySchedule.open(later)
    assert.equal(await later.getByTestId('upcomingQuestionnaires').count(), 0)

    await clock.advanceTo('2026-06-18T09:00+01:00')
    await later.getByText(/^To get the most out of the program/).waitFor()
    const question = new Promise<string>((resolve) =>
      later.once('dialog', (dialog) => dialog.dismiss().then(() => resolve(dialog.message()))),
    )
    await later.getByRole('button', { name: 'Turn notifications on' }).click()
    assert.match(await question, /notifications/i)
  },
  {
    signedInAs: 'empty',
    settings: { NOTIFICATIONS: 'ask' },
    stored: { modalPrompt: { pushNotificationModal: { lastShownDate: null } } },
    prepare: (control) => carePlan(control).addQuestionnaire({ date: '2026-06-18' }),
  },
)
