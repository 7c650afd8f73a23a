import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { Symptoms } from './pages/Symptoms'
import { changeFavourites, readLogs } from './storedLogs'

const { email } = patients.empty

const projects = [
  { projectId: '1', name: 'Bright Days', consentGiven: true },
  { projectId: '2', name: 'Declined Study', consentGiven: false },
]

const storedLogs = async (control: Control) =>
  (await readLogs(control)).map(({ logTypeName, date, data }) => [
    logTypeName,
    date.slice(0, 16),
    data.grade,
    data.notes,
  ])

journey(
  'a dangerous symptom warns, keeps its time through edits and is deleted; the next day asks once',
  async ({ page, control, clock }) => {
    const symptoms = await new Symptoms(page).open()
    await page.getByText('Why log symptoms?').waitFor()
    await symptoms.begin('Nausea', 3)
    await symptoms.pick('SymptomTime', '00:20')
    await symptoms.notes().fill('After dinner')
    await control.fail({ path: 'api/v1/logs', status: 504, times: 1, isCarriedOut: true })
    await symptoms.press('Save')
    await page.getByText('You have logged a grade 3 symptom').waitFor()
    assert.deepEqual(await page.getByText(/^Note from/).allInnerTexts(), ['Note from Bright Days:'])
    await symptoms.press('I understand')

    for (const from of [3, 2]) {
      await symptoms.press(`00:20 Nausea Grade ${from} After dinner`)
      await symptoms.press('Edit')
      assert(await symptoms.grade(from).isChecked())
      await symptoms.grade(from).click()
      await page.keyboard.press('ArrowUp')
      await symptoms.press('Next')
      await symptoms.press('Save')
    }
    await symptoms.press('00:20 Nausea Grade 1 After dinner')
    assert.deepEqual(await storedLogs(control), [['Nausea', '2026-06-17T00:20', 1, 'After dinner']])
    await symptoms.press('Delete this log')
    await symptoms.press('Yes, delete this log')
    await page.getByText('Why log symptoms?').waitFor()

    await symptoms.begin('Headache', 2)
    await symptoms.pick('SymptomTime', '09:30')
    await symptoms.notes().fill('Since waking')
    await symptoms.press('Save')
    await symptoms.button(/^09:30 Headache/).waitFor()

    await clock.advanceTo('2026-06-18T08:00+01:00')
    await leaveAndReturn(page)
    const checkIn = page.getByText('Last time you said you had headache. How is it today, Tom')
    await checkIn.waitFor()
    await symptoms.grade(1).click()
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 400, times: 1 })
    await symptoms.press('Save')
    await page.getByText(/Oops|Sorry/).waitFor()
    await readMessage(page)
    await symptoms.press('Save')
    await symptoms.button('08:00 Headache Grade 1').waitFor()
    await leaveAndReturn(page)
    await readMessage(page)
    assert.equal(await checkIn.count(), 0)
    assert.deepEqual(await storedLogs(control), [
      ['Headache', '2026-06-18T08:00', 1, ''],
      ['Headache', '2026-06-17T09:30', 2, 'Since waking'],
    ])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => control.changeAccount(email, { record: { email, projects } }),
  },
)

journey(
  "favourites are chosen around a programme's priority, and a suggestion outlasts a failure",
  async ({ page, control }) => {
    const symptoms = await new Symptoms(page).open()
    await symptoms.press('Add symptom')
    await symptoms.button('Why Back pain is prioritised').waitFor()
    await symptoms.press('Edit prioritised symptoms')
    assert(await symptoms.favourite('Bleeding').isChecked())
    assert(await symptoms.favourite('Bleeding').isDisabled())
    await symptoms.favourite('Back pain').click()
    await symptoms.favourite('Anxiety').click()
    await symptoms.search('ras')
    await symptoms.favourite('Rash').click()
    await symptoms.press('Save')
    await symptoms.button('Why Rash is prioritised').waitFor()
    assert.deepEqual(await changeFavourites(control), {
      priorities: ['BLEEDING'],
      own: ['ANXIETY', 'RASH'],
    })
    await symptoms.press('Why Bleeding is prioritised')
    await page.getByText('Chosen by your care team').waitFor()
    await symptoms.press('OK')

    await control.fail({ path: 'user/feedback', status: 400, times: 1 })
    await symptoms.press('Add')
    const suggestion = page.getByPlaceholder('Suggest symptom')
    await suggestion.fill('Hiccups')
    await symptoms.press('Add symptom request')
    await page.getByText(/Oops|Sorry/).waitFor()
    assert.equal(await suggestion.inputValue(), 'Hiccups')
    await readMessage(page)
    await symptoms.press('Add symptom request')
    await page.getByText('Request submitted successfully!').waitFor()
    assert.deepEqual(await control.send('GET', `feedback/${email}`), [
      'New symptom request: Hiccups',
    ])
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      changeFavourites(control, { priorities: ['BLEEDING'], own: ['BACK_PAIN'] }),
  },
)
