import type { Journey } from '@e2e/support/journey'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'
import { story } from './story'

export async function logSymptom({ page }: Journey, name: string, grade: number) {
  const symptoms = await new Symptoms(page).open()
  await symptoms.begin(name, grade)
  await symptoms.notes().fill(story.symptomNote)
  await symptoms.press('Save')
  await symptoms.button(new RegExp(`${name} Grade ${grade} ${story.symptomNote}$`)).waitFor()
}

/** They are offered after the very first log. */
export const putOffHealthApps = ({ page }: Journey) =>
  page.getByTestId('SkipActivityPermission').click()

export async function answerCheckIn({ page }: Journey, symptom: string, grade: number) {
  const symptoms = new Symptoms(page)
  const question = page.getByText(`Last time you said you had ${symptom}. How is it today, Ann`)
  await question.waitFor()
  await symptoms.grade(grade).click()
  await symptoms.press('Save')
  await question.waitFor({ state: 'detached' })
}

export async function logFever({ page }: Journey) {
  const vitals = new VitalSigns(page)
  await vitals.dailyLog.open()
  await vitals.open('TEMPERATURE')
  await vitals.temperature().fill('38.4')
  await vitals.pick('Time', '15:30')
  await vitals.type('Notes (optional)', story.feverNote)
  await vitals.press('Save')
  await vitals.shows('You have logged high temperature.')
  await vitals.answer('I understand')
  await vitals.backToLogs()
}
