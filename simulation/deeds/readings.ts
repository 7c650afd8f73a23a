import { constantFrom } from 'fast-check'

import { saveTemperature } from '@/tracking/log/actions'
import { getLogDate, timeOfLog } from '@/tracking/log/logDates'
import { getSelectedLogDate } from '@/tracking/log/selectors'
import { submitLogFeelingRequest, submitLogTemperatureRequest } from '@/tracking/log/submitRequests'
import type { Patient } from '../patient'
import { deed } from './deed'

/** The screen closes at once, whatever becomes of it. */
async function feels(patient: Patient, value: number) {
  const date = getLogDate(getSelectedLogDate(patient.phone.state))
  await patient.saves(
    [{ says: { logType: 'FEELING', data: { value: (value / 100).toFixed(2) }, date } }],
    submitLogFeelingRequest,
    submitLogFeelingRequest({ value, date }),
  )
}

async function hasTemperature(patient: Patient, value: string) {
  const date = timeOfLog(getSelectedLogDate(patient.phone.state), Date.now())
  const save = (typed: string) =>
    patient.saves(
      [{ says: { logType: 'TEMPERATURE', data: { value: typed }, date } }],
      submitLogTemperatureRequest,
      saveTemperature({ value: typed, unit: 'celsius', date, notes: '' }),
    )
  await patient.fillsIn((isCorrected) => save(isCorrected ? '37.3' : value))
}

export const readings = {
  feels: deed(constantFrom(40, 70), feels),
  hasTemperature: deed(constantFrom('36.8', '39.2'), hasTemperature),
  savesAgain: deed(constantFrom('as it was', 'corrected'), async (patient, how) =>
    patient.savesForm(how === 'corrected'),
  ),
}
