import { screen } from '@testing-library/react-native'

import { setModal } from '@/core/modals/actions'
import { Route } from '@/core/navigation/routes'
import { setSelectedLogDate, updateLogs } from '@/tracking/log/actions'
import { patients } from '@backend/accounts/patients'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'
import { aLog } from '@test/logs'
import { arriveAt, goTo, press, pressBackKey, see, type, wait } from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

const { email } = patients.empty
const NOTES = 'Notes (optional)'
const signedIn = { signedInAs: 'empty' } as const

const button = (name: string) => screen.getByRole('button', { name })

async function begin(name: string, grade: RegExp) {
  await goTo(Route.LogSymptoms)
  await press('Add symptom')
  await press(name)
  expect(button('Next')).toBeDisabled()
  await press(grade, 'radio')
  await press('Next')
  await arriveAt(Route.SymptomInformation)
  await wait()
}

walk(
  'a late time of yesterday is refused for today, and a failed save loses nothing',
  async ({ control, dispatch }) => {
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-16' }))
    await begin('Bleeding', /Grade 2/)
    await pickDate('SymptomTime', '2026-06-16T23:15')
    await pickDate('SymptomDate', '2026-06-17T10:00')
    // The library takes the whole of a picker's field for hidden, where only its input is.
    await screen.findByText("Symptom can't be logged in the future", {
      includeHiddenElements: true,
    })
    expect(button('Save')).toBeDisabled()

    await pickDate('SymptomDate', '2026-06-16T10:00')
    await type(NOTES, 'Nose: twice 😟')
    await control.fail({ path: 'api/v1/logs', status: 400, times: 1 })
    for (const title of ['Grade 2 symptom', 'You have logged a grade 2 symptom']) {
      expect(screen.getByLabelText(NOTES)).toHaveDisplayValue('Nose twice ')
      await press('Save')
      await see(title)
      await press('I understand')
      await wait(1000)
    }
    await see('Your symptoms on')
    expect(await readLogs(control)).toMatchObject([
      {
        date: expect.stringMatching(/^2026-06-16T23:15/),
        data: { grade: 2, notes: 'Nose twice ' },
      },
    ])
  },
  signedIn,
)

walk(
  'the present minute is saved, and not with the seconds that are still to come',
  async ({ control }) => {
    await begin('Anxiety', /None/)
    await wait(20_000)
    await pickDate('SymptomTime', '2026-06-17T10:01')
    await press('Save')
    await see('Grade 0')
    const [{ date }] = await readLogs(control)
    expect(date).toMatch(/^2026-06-17T10:01:[0-2]/)
  },
  { ...signedIn, startsAt: '2026-06-17T10:00:45-04:00' },
)

walk(
  'with notes switched off an edit keeps those it has; a discarded new log sends nothing',
  async ({ control }) => {
    await goTo(Route.LogSymptoms)
    await press(/Rash/)
    await press('Edit')
    await arriveAt(Route.EditSymptomSeverity)
    expect(screen.getByRole('radio', { name: /None/ })).toBeChecked()
    await press(/Grade 1/, 'radio')
    await press('Next')
    expect(await screen.findByLabelText(NOTES)).toHaveProp('editable', false)
    await press('Save')
    await arriveAt(Route.LogSymptoms)

    await begin('Anxiety', /Grade 1/)
    expect(screen.queryByLabelText(NOTES)).toBeNull()
    await press('Delete this symptom')
    await see('You are just about to remove Anxiety from the list of your symptom logs.')
    await press('Yes, delete this log')
    await arriveAt(Route.LogSymptoms)
    await wait()
    expect(await readLogs(control)).toMatchObject([
      { date: '2026-06-17T00:10:00.000Z', data: { grade: 1, notes: 'Left arm' } },
    ])
  },
  {
    ...signedIn,
    prepare: async (control) => {
      await control.changeAccount(email, { record: { email, disableNotes: { symptoms: true } } })
      await seedLogs(control, ['RASH', '2026-06-17T00:10', { grade: 0, notes: 'Left arm' }])
    },
  },
)

walk(
  'an edit undoes nothing that another phone has changed meanwhile',
  async ({ control }) => {
    const [{ logId, date }] = await readLogs(control)
    await goTo(Route.LogSymptoms)
    await press(/Rash/)
    await press('Edit')
    await press(/Grade 1/, 'radio')
    await press('Next')
    await screen.findByLabelText(NOTES)
    await control.sendAs(email, 'PATCH', `api/v1/logs/${logId}`, {
      data: { grade: 0, notes: 'Both arms' },
      date,
    })
    await press('Save')
    await arriveAt(Route.LogSymptoms)
    expect(await readLogs(control)).toMatchObject([{ data: { grade: 1, notes: 'Both arms' } }])
  },
  {
    ...signedIn,
    prepare: (control) =>
      seedLogs(control, ['RASH', '2026-06-17T00:10', { grade: 0, notes: 'Left arm' }]),
  },
)

walk(
  'another grade is saved although the back key is pressed meanwhile, and leads nowhere else',
  async ({ control }) => {
    await goTo(Route.LogSymptoms)
    await press(/Rash/)
    await press('Edit')
    await press(/Grade 1/, 'radio')
    await press('Next')
    await screen.findByLabelText(NOTES)
    await control.fail({ path: 'current/logs', delay: 2000 })
    await press('Save')
    await pressBackKey()
    await wait(3000)
    await control.heal()
    await arriveAt(Route.EditSymptomSeverity)
    expect(await readLogs(control)).toMatchObject([{ data: { grade: 1, notes: 'Left arm' } }])
  },
  {
    ...signedIn,
    onlyOn: 'android',
    prepare: (control) =>
      seedLogs(control, ['RASH', '2026-06-17T00:10', { grade: 0, notes: 'Left arm' }]),
  },
)

walk(
  'a log of an unknown type is not edited with the grades of the symptom before',
  async ({ dispatch }) => {
    await begin('Anxiety', /Grade 1/)
    await goTo(Route.LogSymptoms)
    const log = { ...aLog('RASH', { grade: 2 }), logTypeId: 999, logTypeName: 'Retired' }
    await dispatch(updateLogs({ data: [log] }))
    await press(/Retired/)
    await press('Edit')
    await arriveAt(Route.EditSymptomSeverity)
    expect(screen.queryByText('Anxiety')).toBeNull()
    expect(screen.queryAllByRole('radio')).toEqual([])
  },
  signedIn,
)

walk(
  "only a deletion of the check-in's own symptom ends the check-in",
  async ({ getState }) => {
    const remove = async (name: RegExp) => {
      await press(name)
      await press('Delete this log')
      await press('Yes, delete this log')
      await wait(1000)
    }
    await begin('Anxiety', /Grade 1/)
    await press('Save')
    await remove(/Rash/)
    expect(getState().log.lastLoggedSymptom?.name).toBe('Anxiety')
    await remove(/Anxiety/)
    expect(getState().log.lastLoggedSymptom).toBeNull()
  },
  {
    ...signedIn,
    prepare: (control) => seedLogs(control, ['RASH', '2026-06-17T00:10', { grade: 1 }]),
  },
)

walk(
  'a warning with nothing to say leaves the queue, and the back key leads to the daily log',
  async ({ dispatch, getState }) => {
    await goTo(Route.SelectSymptom)
    await goTo(Route.LogSymptoms)
    await dispatch(setModal('HIGH_SEVERITY_SYMPTOM_MODAL'))
    await wait()
    expect(getState().modals.modalsList).toEqual([])
    await pressBackKey()
    await arriveAt(Route.Track)
  },
  { ...signedIn, onlyOn: 'android' },
)
