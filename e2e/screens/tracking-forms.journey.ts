import type { Page } from 'playwright-core'

import type { DailyLogClass } from '@/tracking/log/types'
import { Activities } from '@e2e/tracking/pages/Activities'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'
import { saveSafely } from './support/forms'

const NEW_LOG = ['POST', '/v1/logs'] as const

const tracking = (logClass: DailyLogClass) => ({
  stored: { log: { selectedLogTypes: { SYMPTOMS: true, [logClass]: true } } },
})

async function openForm(page: Page, logClass: DailyLogClass) {
  await (await new DailyLog(page).open()).row(logClass).click()
  return new VitalSigns(page)
}

saveSafely({
  'a symptom': {
    request: NEW_LOG,
    async fill({ page }) {
      const symptoms = await new Symptoms(page).open()
      await symptoms.begin('Nausea', 1)
      await symptoms.notes().fill('After dinner')
      return { save: symptoms.button('Save'), kept: symptoms.notes() }
    },
  },
  'a suggested symptom': {
    request: ['POST', '/user/feedback'],
    async fill({ page }) {
      const symptoms = await new Symptoms(page).open()
      await symptoms.press('Add symptom')
      await symptoms.press('Add')
      const form = page.getByRole('dialog')
      await form.getByRole('textbox').fill('Hiccups')
      return { save: symptoms.button('Add symptom request'), kept: form.getByRole('textbox') }
    },
  },
  'a feeling': {
    request: NEW_LOG,
    fill: async ({ page }) => ({
      save: (await openForm(page, 'FEELING')).button('Save and continue'),
    }),
  },
  'a temperature': {
    request: NEW_LOG,
    async fill({ page }) {
      const vitals = await openForm(page, 'TEMPERATURE')
      await vitals.temperature().fill('36.6')
      return { save: vitals.button('Save'), kept: vitals.temperature() }
    },
  },
  'a weight': {
    request: NEW_LOG,
    options: tracking('WEIGHT'),
    async fill({ page }) {
      const vitals = await openForm(page, 'WEIGHT')
      await vitals.type('Weight', '72.5')
      return { save: vitals.button('Save'), kept: page.getByRole('textbox', { name: 'Weight' }) }
    },
  },
  'a night': {
    request: NEW_LOG,
    options: tracking('SLEEP'),
    async fill({ page }) {
      const vitals = await openForm(page, 'SLEEP')
      await vitals.pick('Wake time', '07:30')
      await vitals.input('mood-0.75').click()
      return { save: vitals.button('Save'), kept: vitals.button(/^Wake time/) }
    },
  },
  'a blood pressure that warns': {
    request: NEW_LOG,
    options: tracking('BLOOD_PRESSURE'),
    async fill({ page }) {
      const vitals = await openForm(page, 'BLOOD_PRESSURE')
      const again = () => vitals.answer('I understand')
      await vitals.type('Higher number', '165')
      await vitals.type('Lower number', '100')
      return { save: vitals.button('Save'), kept: vitals.input('diastolic'), again }
    },
  },
  'a number of steps': {
    request: NEW_LOG,
    async fill({ page }) {
      const activities = await new Activities(page).open()
      await page.getByTestId('SkipActivityPermission').click()
      await activities.add()
      await activities.search().fill('steps')
      await activities.choose('Steps')
      const kept = page.getByRole('textbox', { name: 'Other steps' })
      await kept.fill('2500')
      return { save: page.getByRole('button', { name: 'Save and continue' }), kept }
    },
  },
})
