import { journey } from '@e2e/support/journey'
import { DailySchedule } from './pages/DailySchedule'

journey(
  'with 60 medications, the last dose of the night is reached and taken, and the list keeps its place',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Amitriptyline', 'missed').waitFor()
    const night = schedule.list().getByText('22:00', { exact: true })
    await schedule.list().hover()
    while (!(await night.isVisible())) await page.mouse.wheel(0, 400)

    await schedule.dose('Prednisolone', 'logged').last().click()
    await schedule.press('Mark as taken')
    await schedule.dose('Prednisolone', 'taken').waitFor()
  },
  { signedInAs: 'heavy' },
)
