import { patients } from '@backend/accounts/patients'
import { MedicationForm } from '@e2e/medicationSetup/pages/MedicationForm'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { readMessage } from '@e2e/support/journey'
import { failureOn } from './support/retry'
import { tour } from './support/tour'
import type { Tour } from './support/tour'

async function seeKindsOfSchedule({ page, look }: Tour, wizard: Wizard) {
  const foot = page.getByTestId('medicationNavigation')
  await wizard.takeRegularly('Every X days/weeks/months')
  await wizard.turnWheel('How often?', 'Every month')
  await look('at intervals', foot)
  await wizard.takeRegularly('Specific days of week')
  await wizard.tick('Monday', 'Friday')
  await look('on weekdays', foot)
  await wizard.takeInCycles('Custom cycle days')
  await wizard.type('Days in one cycle', '21')
  await wizard.tick('1', '8')
  await look('on days of a cycle', foot)
  await wizard.takeInCycles('Other X days on, Y days off')
  await wizard.type('Days on', '14')
  await wizard.type('Days off', '7')
  await wizard.choose('How many times a day?', 'Other')
  await wizard.type('Number of times a day', '2')
  await look('days on and off', foot)
}

tour('adding a medicine', async (stops) => {
  const { page, look, untroubled, isTroubled, isEmpty } = stops
  const wizard = new Wizard(page)
  const search = page.getByRole('searchbox')
  await DailySchedule.open(page)
  await wizard.openMenu('AddMedicationButton')
  await look('search', search)
  await search.fill('c')
  await look('results', isTroubled ? failureOn(page) : page.getByTestId(/^medicationItem-/))
  await untroubled(() => wizard.find('Dexamethasone'))

  await look('dose', page.getByTestId('DosageForm'))
  await wizard.enterDose('2')
  await wizard.next()
  await look('cycles or not', page.getByRole('radio', { name: 'Yes' }))
  await seeKindsOfSchedule(stops, wizard)
  await wizard.next()
  await wizard.pick('Reminder 1', '08:00')
  await look('reminders', page.getByTestId('ReminderTime1Field'))
  await wizard.pick('Reminder 2', '20:00')
  await wizard.next()
  await look('start and length', wizard.button('Done'))
  await wizard.press('Cancel')
  await look('leaving', wizard.button('Continue adding'))
  await wizard.press('Yes, cancel adding')
  await wizard.hasClosed()

  await wizard.openMenu('LogAsRequiredButton')
  if (!isEmpty) {
    await look('taken as required before', page.getByTestId('ViewAsRequiredMedications'))
    await wizard.press('Add new as required medication')
  }
  await look('search for one taken as required', search)
  await untroubled(() => wizard.find('Morphine'))
  await look('as required', wizard.button('Add'))
})

const QUESTIONS = [
  ['saving', /^Save$/],
  ['stopping', /^I have stopped/],
  ['deleting', /delete/i],
] as const

tour(
  'editing a medicine',
  async ({ page, look, isEmpty }) => {
    const form = new MedicationForm(page)
    const view = page.getByTestId('MedicationAddView')
    const manage = await ManageSchedule.open(page)
    if (isEmpty) return look('nothing to edit', manage.button('Add medication'))

    for (const name of ['Methotrexate', 'Goserelin', 'Ondansetron']) {
      await manage.seeAll('medications')
      await manage.press(`${name}, `)
      await look(name, view)
      await page.getByTestId('CancelMedicationEditingButton').click()
      await readMessage(page)
    }
    await manage.press('Omeprazole, 20mg')
    await form.type('Dosage (mg)', '40')
    await look('daily', view)
    for (const [name, button] of QUESTIONS) {
      await view.getByRole('button', { name: button }).click()
      await look(name, page.getByRole('dialog'))
      await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
      await page.getByRole('dialog').waitFor({ state: 'detached' })
    }
    await page.getByTestId('CancelMedicationEditingButton').click()

    await manage.press('Capecitabine, 1500mg')
    await manage.press(/^Edit/)
    await form.type('Dosage (mg)', '1000')
    await look('in cycles', view)
    await form.press('Save')
    await look('saving cycles', page.getByTestId('saveNewEditsButton'))
  },
  {
    async prepare(control) {
      const { addMedication } = carePlan(control, patients.demo.email)
      await addMedication({
        name: 'Methotrexate',
        frequency: 'SPECIFIC_DAYS',
        schedule: { days: [0, 4], times: ['18:00'] },
      })
      await addMedication({
        name: 'Goserelin',
        frequency: 'INTERVAL_MONTHS',
        schedule: { months: 1, times: ['09:00'] },
      })
    },
  },
)
