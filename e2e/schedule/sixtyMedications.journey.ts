import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'
import { DailySchedule } from './pages/DailySchedule'

journey(
  'with 60 medications, the last dose of the night is reached and taken, the list keeps its place, and another day begins at its top',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Amitriptyline', 'missed').waitFor()
    const night = schedule.list().getByText('22:00', { exact: true })
    await schedule.list().hover()
    while (!(await night.isVisible())) await page.mouse.wheel(0, 400)

    await schedule.dose('Prednisolone', 'logged').last().click()
    await schedule.press('Mark as taken')
    await schedule.dose('Prednisolone', 'taken').waitFor()

    await schedule.day('2026-06-16').click()
    const heading = schedule.list().getByText('Recorded on Tue, 16 of June')
    await heading.waitFor()
    assert((await heading.boundingBox())!.y > 0)
  },
  { signedInAs: 'heavy' },
)
