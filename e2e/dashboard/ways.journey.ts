import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { journey } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Home } from './pages/Home'

journey(
  'every tab and every row of the menu leads from a deep screen to a first one',
  async ({ page }) => {
    const menu = new SettingsPage(page)
    const home = new Home(page)
    const log = new DailyLog(page)
    const tabs = [
      {
        name: 'Home',
        row: 'dashboard',
        goDeep: () => menu.open('Units'),
        first: home.card('Track your well-being'),
      },
      {
        name: 'Schedule',
        row: 'mycare',
        async goDeep() {
          await page.getByTestId('AddScheduleItemButton').click()
          await page.getByTestId('AddAppointmentButton').click()
        },
        first: page.getByRole('button', { name: 'Add to your schedule' }),
      },
      { name: 'Track', row: 'log', goDeep: log.customise, first: log.row('SYMPTOMS') },
    ]
    const pressTab = (name: string) => page.getByTestId(`${name}Tab`).click()
    const pressRow = async (id: string) => {
      await menu.button('Menu').click()
      await page.getByTestId(`${id}Button`).click()
    }

    for (const { name, row, goDeep, first } of tabs) {
      const leaveDeep = async () => {
        await goDeep()
        await first.waitFor({ state: 'hidden' })
      }
      await pressTab(name)
      await leaveDeep()
      await pressTab(name)
      await first.waitFor()
      await leaveDeep()
      await pressTab('Articles')
      await pressRow(row)
      await first.waitFor()
    }

    await pressRow('reports')
    await menu.heading('Reports').waitFor()
    await pressRow('articles')
    await menu.heading('Articles').waitFor()
    await pressRow('feedback')
    await menu.heading('Contact support').waitFor()
    await pressTab('Reports')
    await pressRow('account')
    await menu.isAtList()
    await pressRow('faq')
    const instructions = page.getByTestId('learnAboutTheAppContentView')
    await instructions.getByText('What the app is for').waitFor()
    await instructions.getByRole('button', { name: 'Back' }).click()
    await menu.isAtList()
  },
  { signedInAs: 'empty' },
)

journey(
  'the menu shows the doses of today under today, on whichever day the schedule stands',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-15').click()
    await schedule.restsOn('Mon15Jun')
    await new SettingsPage(page).openFromMenu('Schedule')
    await schedule.restsOn('Today')
  },
  { signedInAs: 'empty' },
)

journey(
  'the Home tab asks before it leaves the wizard, and the schedule has its days back afterwards',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.marksAsMissed('2026-06-15')
    const wizard = new Wizard(page)
    await wizard.openMenu('AddMedicationButton')
    await wizard.find('Tamoxifen')
    await page.getByTestId('HomeTab').click()
    const twoDays = page.waitForResponse(/schedule\?startDate=2026-06-16.*endDate=2026-06-17/)
    await wizard.press('Yes, cancel adding')
    await twoDays

    await new Home(page).card('Today’s schedule').click()
    await wizard.hasClosed()
    await schedule.marksAsMissed('2026-06-15')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Letrozole' }),
  },
)

journey(
  'the side menu is there for the keyboard only while it is open',
  async ({ page }) => {
    const focus = page.locator(':focus')
    const hasFocus = (name: string) =>
      page.getByRole('button', { name, exact: true }).and(focus).waitFor()
    await new Home(page).card('Track your well-being').waitFor()
    await page.keyboard.press('Tab')
    await hasFocus('Menu')
    await page.keyboard.press('Enter')
    await page.getByTestId('sideMenu').locator(focus).waitFor()
    await page.keyboard.press('Tab')
    await hasFocus('My account')
    await page.keyboard.press('Escape')
    await hasFocus('Menu')
  },
  { signedInAs: 'empty' },
)
