import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { leaveAndReturn } from '@e2e/support/journey'
import { tour } from './support/tour'

const appVersion = { latest: '3.10.0', minimum: '3.9.0', releaseNotes: 'Your notes open faster.' }
const down = { path: '', status: 503 }

tour(
  'what the service has to say',
  async ({ page, control, reach }) => {
    const news = {
      'Update your app': () => control.changeService({ appVersion }),
      'Update required': () =>
        control.changeService({ appVersion: { ...appVersion, minimum: '3.10.0' } }),
      'Under maintenance': async () => {
        await control.changeService({ appVersion })
        await control.fail({ ...down, body: { maintenanceUntil: '2026-06-17T14:30:00Z' } })
      },
      'Technical issues': () => control.fail(down),
    }
    await page.getByTestId('homeScreen').waitFor()
    for (const [title, bringAbout] of Object.entries(news)) {
      await reach(title, page.getByText(title), async () => {
        await bringAbout()
        await leaveAndReturn(page)
      })
      if (title === 'Update your app') await new SettingsPage(page).button('Close').click()
    }
  },
  { settings: { APP_VERSION: '3.9.9' } },
)
