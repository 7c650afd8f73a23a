import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

const { email } = patients.empty
const lung = { cancerType: 'LUNG', diagnosisDate: '2025-11-03', cancerStage: 'STAGE_2' }
const unread = { site: 'SKIN' }
const bowel = { cancerType: 'BOWEL', diagnosisDate: '2026-06-01', cancerStage: 'STAGE_1' }

const diagnose = (control: Control, ...cancerTypes: unknown[]) =>
  control.changeAccount(email, { record: { email, cancerTypes } })

const diagnosesOf = async (control: Control) => (await control.account(email)).record.cancerTypes

async function save() {
  await press('Save')
  await arriveAt(Route.SettingsRoot)
}

walk(
  'a diagnosis that another phone has added outlives a change of the sex here, and shows on return',
  async ({ control }) => {
    await goTo(Route.SettingsCancerAndPersonalDetails)
    await screen.findByRole('button', { name: 'Date of diagnosis, 03/11/2025' })
    await screen.findByRole('button', { name: 'Current stage, Stage 2' })
    await diagnose(control, lung, bowel)
    await leaveAndReturn()
    await see('Bowel')
    const newest = { ...bowel, cancerStage: 'STAGE_4' }
    await diagnose(control, lung, newest)
    await pressTestId('genderField')
    await pressTestId('genderListItem_OTHER')
    await wait()
    await save()
    expect(await diagnosesOf(control)).toEqual([lung, newest])
  },
  { signedInAs: 'empty', prepare: (control) => diagnose(control, lung) },
)

walk(
  'a diagnosis that another phone adds while the form is open outlives the removal of another here',
  async ({ control }) => {
    await goTo(Route.SettingsCancerAndPersonalDetails)
    await press('Remove Lung')
    await diagnose(control, lung, bowel)
    await control.fail({ path: 'current', method: 'GET', status: 500, times: 1 })
    await press('Save')
    await see(/something went wrong/)
    await wait(1000)
    expect(await diagnosesOf(control)).toEqual([lung, bowel])
    await save()
    expect(await diagnosesOf(control)).toEqual([bowel])
  },
  { signedInAs: 'empty', prepare: (control) => diagnose(control, lung) },
)

walk(
  'the plain names of an old account are saved as ids, although the catalogue came late, and what cannot be read stays',
  async ({ control }) => {
    await control.fail({ path: 'cancers/list', status: 404, times: 1 })
    await goTo(Route.SettingsCancerAndPersonalDetails)
    await press('Remove Bowel')
    await press('Retry')
    await wait()
    await save()
    expect(await diagnosesOf(control)).toEqual([{ cancerType: 'LUNG' }, unread])
  },
  { signedInAs: 'empty', prepare: (control) => diagnose(control, unread, 'Lung', 'Bowel') },
)
