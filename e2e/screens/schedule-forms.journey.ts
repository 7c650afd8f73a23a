import type { Page } from 'playwright-core'

import { MedicationForm } from '@e2e/medicationSetup/pages/MedicationForm'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { saveSafely } from './support/forms'

const demo = { signedInAs: 'demo' } as const
const inDialog = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true })

async function openDose(page: Page) {
  const schedule = await DailySchedule.open(page)
  await schedule.dose('Omeprazole', 'missed').click()
  return schedule
}

saveSafely({
  'a new appointment': {
    request: ['POST', '/appointments'],
    async fill({ page }) {
      const manage = await ManageSchedule.open(page)
      await manage.press('Add appointment')
      await manage.chooseType('Blood test')
      await manage.press('Add more details')
      await page.getByLabel('With whom?').fill('Dr Anand')
      return { save: manage.button('Add and continue'), kept: page.getByLabel('With whom?') }
    },
  },
  'the note of an appointment': {
    request: ['PATCH', ''],
    options: demo,
    async fill({ page }) {
      const schedule = await DailySchedule.open(page)
      await schedule.card('Blood test').click()
      await schedule.press('Edit a note')
      const kept = page.getByTestId('editNote')
      await kept.fill('Results on Friday')
      return { save: inDialog(page, 'Save'), kept }
    },
  },
  'a taken dose': {
    request: ['POST', '/log'],
    options: demo,
    async fill({ page }) {
      await openDose(page)
      return { save: inDialog(page, 'Mark as taken') }
    },
  },
  'a group of doses': {
    request: ['POST', '/log-many'],
    options: demo,
    async fill({ page }) {
      await (await DailySchedule.open(page)).press('Log all, 08:00')
      return { save: inDialog(page, 'Mark as taken') }
    },
  },
  'a dose taken as required': {
    request: ['POST', '/medication-events'],
    options: demo,
    async fill({ page }) {
      const schedule = await DailySchedule.open(page)
      await schedule.press('Add to your schedule')
      await schedule.press('Ondansetron, 8 mg')
      return { save: inDialog(page, 'Take medication') }
    },
  },
  'a new as-required medicine': {
    request: ['POST', '/medications'],
    async fill({ page }) {
      const wizard = new Wizard(page)
      await DailySchedule.open(page)
      await wizard.openMenu('LogAsRequiredButton')
      await wizard.find('Morphine')
      await wizard.type('Dosage', '2,5')
      await wizard.turnWheel('Select unit', 'ml')
      return { save: wizard.button('Add'), kept: page.getByTestId('DosageNumberInput') }
    },
  },
  'a changed medicine': {
    request: ['PATCH', ''],
    options: demo,
    async fill({ page }) {
      const form = new MedicationForm(page)
      const again = () => form.press('Save')
      await DailySchedule.open(page)
      await form.open('Omeprazole')
      await form.type('Dosage (mg)', '40')
      await again()
      const kept = page.getByTestId('DosageNumberInput')
      return { save: page.getByTestId('saveNewEditsButton'), kept, again }
    },
  },
  'a moved cycle': {
    request: ['PATCH', ''],
    options: demo,
    async fill({ page }) {
      const manage = await ManageSchedule.open(page)
      const again = () => manage.press(/^Save$/)
      await manage.press('Capecitabine, 1500mg')
      await manage.press('Cycle 5')
      await manage.pick('StartDate', '2026-07-06')
      await again()
      return { save: inDialog(page, 'Confirm'), kept: page.getByTestId('StartDateField'), again }
    },
  },
})
