import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'
import { demo, enterCode, SignInPage } from './pages/SignInPage'

const known = { cancerType: 'BREAST', diagnosisDate: '2024-02-01', cancerStage: 'STAGE_2' }
const newcomer = {
  ...demo.record,
  signupCancerTypes: [],
  cancerTypes: [known],
  dob: null,
  gender: null,
  projects: [],
}

journey('a patient without a diagnosis gives one before the app opens', async (walk) => {
  const { page, control } = walk
  const { email } = demo.record
  await control.changeAccount(email, { record: newcomer })
  await control.fail({ path: 'cancers/list', status: 404, times: 1 })
  await new SignInPage(page).submit(email, demo.password)
  await enterCode(page, control)

  await page.getByRole('button', { name: 'Retry' }).click()

  const choose = (name: string) => page.getByRole('checkbox', { name }).click()
  await page.getByRole('button', { name: 'Remove Breast' }).click()
  await page.getByText('Please select cancer type').waitFor()
  await page.getByRole('button', { name: 'Type of cancer' }).click()
  await choose('Lung')
  await choose('Breast')
  await page.getByRole('button', { name: 'Select', exact: true }).click()
  await page.getByRole('button', { name: 'Date of birth' }).click()
  await page.getByRole('dialog').getByLabel('Date of birth').fill('1980-07-31')
  await page.getByRole('button', { name: 'Done' }).click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByTestId('ScheduleTab').waitFor()

  const { cancerTypes, dob } = (await control.account(email)).record
  assert.equal(dob, '1980-07-31')
  assert.deepEqual(cancerTypes, [{ cancerType: 'LUNG' }, known])
})
