import { screen } from '@testing-library/react-native'
import { Linking } from 'react-native'

import { setCurrentModal } from '@/core/modals/actions'
import { setLastLoggedSymptom, setSelectedLogDate } from '@/tracking/log/actions'
import { patients } from '@backend/accounts/patients'
import { logTypeOf } from '@backend/tracking/logTypes'
import { readLogs } from '@e2e/tracking/storedLogs'
import { logTime } from '@test/logs'
import { press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const { email } = patients.empty
const HOTLINE = '01632 960123'

const askAboutNausea = [
  setLastLoggedSymptom({ ...logTypeOf('NAUSEA'), grade: 2, date: logTime('2026-06-16T09:00') }),
  setSelectedLogDate({ selectedDate: '2026-06-10' }),
  setCurrentModal('SYMPTOM_MODAL'),
]

async function saveDangerousGrade() {
  expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled()
  await press(/Grade 3/, 'radio')
  await press('Save')
}

walk(
  "a dangerous grade is logged for now, and offers the hospital's patients its hotline",
  async ({ control, dispatch, getState }) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
    for (const action of askAboutNausea) await dispatch(action)
    await saveDangerousGrade()
    await see('You have logged a grade 3 symptom')
    await press(HOTLINE, 'link')
    expect(openURL).toHaveBeenCalledWith('tel:+441632960123')
    expect(await readLogs(control)).toMatchObject([
      { logType: 'NAUSEA', date: expect.stringMatching(/^2026-06-17T10:00/), data: { grade: 3 } },
    ])

    await press('I understand')
    await wait()
    expect(getState().modals.modalsList).toEqual([])
    expect(getState().loading.activeRequests).toEqual([])
    const lastTimeModalShown = expect.stringMatching(/^2026-06-17T14:00/)
    expect(getState().log).toMatchObject({
      symptomModal: { grade: -1, lastTimeModalShown },
      feelingModal: { lastTimeModalShown },
    })
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      control.changeAccount(email, {
        record: { email, flags: [{ key: 'KELBRIN-APR-2020', value: true }] },
      }),
  },
)

walk(
  'a check-in that is closed before its grade is saved logs nothing',
  async ({ control, dispatch }) => {
    for (const action of askAboutNausea) await dispatch(action)
    await press(/Grade 3/, 'radio')
    await press('Close')
    await wait()
    expect(await readLogs(control)).toEqual([])
  },
  { signedInAs: 'empty' },
)

walk(
  'a check-in whose answer got lost says so, still warns, and keeps the grade, which is stored once',
  async ({ control, dispatch, getState }) => {
    for (const action of askAboutNausea) await dispatch(action)
    await control.fail(
      { path: 'api/v1/logs', method: 'POST', status: 504, isCarriedOut: true },
      { path: 'current/logs', status: 504 },
    )
    await saveDangerousGrade()
    await see(/Sorry/)
    await see('Grade 3 symptom')
    expect(screen.queryByText(HOTLINE)).toBeNull()
    expect(getState().log.symptomModal.lastTimeModalShown).toBe('')

    await control.heal()
    await press('I understand')
    await see(/^Last time you said/)
    await press('Save')
    await wait()
    expect(getState().modals.modalsList).not.toContain('SYMPTOM_MODAL')
    expect(await readLogs(control)).toMatchObject([{ data: { grade: 3 } }])
  },
  { signedInAs: 'empty' },
)
