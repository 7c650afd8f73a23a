import { boolean, constantFrom, nat, tuple } from 'fast-check'

import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { changeConfirmed } from '@/core/requests/saveOnNewest'
import { dayOfLog } from '@/core/time/logTime'
import { saveTemperature } from '@/tracking/log/actions'
import { getLogDate, timeOfLog } from '@/tracking/log/logDates'
import { deleteLogRequest } from '@/tracking/log/requests'
import { getSelectedLogDate } from '@/tracking/log/selectors'
import {
  editLogSymptomRequest,
  submitLogFeelingRequest,
  submitLogSymptomRequest,
  submitLogTemperatureRequest,
} from '@/tracking/log/submitRequests'
import type { LogEntry } from '@/tracking/log/types'
import { edited } from '@/tracking/symptoms/entry/symptomChange'
import { logTypeOf } from '@backend/tracking/logTypes'
import type { Patient } from '../patient'
import { deed } from './deed'

/** The screen closes at once, whatever becomes of it. */
async function feels(patient: Patient, value: number) {
  const date = getLogDate(getSelectedLogDate(patient.phone.state))
  await patient.saves(
    [{ says: { logType: 'FEELING', data: { value: (value / 100).toFixed(2) }, date } }],
    submitLogFeelingRequest.succeeded,
    submitLogFeelingRequest({ value, date }),
  )
}

async function hasTemperature(patient: Patient, value: string) {
  const date = timeOfLog(getSelectedLogDate(patient.phone.state), Date.now())
  const save = (typed: string) =>
    patient.saves(
      [{ says: { logType: 'TEMPERATURE', data: { value: typed }, date } }],
      submitLogTemperatureRequest.succeeded,
      saveTemperature({ value: typed, unit: 'celsius', date, notes: '' }),
    )
  await patient.fillsIn((isCorrected) => save(isCorrected ? '37.3' : value))
}

async function hasRash(patient: Patient, grade: 1 | 2) {
  const date = getLogDate(getSelectedLogDate(patient.phone.state))
  const { logTypeId } = logTypeOf('RASH')
  await patient.fillsIn((isCorrected) => {
    const data = { grade: isCorrected ? 3 : grade, notes: '' } as const
    return patient.saves(
      [{ says: { logTypeId, data, date } }],
      submitLogSymptomRequest.succeeded,
      submitLogSymptomRequest({ logTypeId, ...data, date }),
    )
  })
}

async function changesSymptom(patient: Patient, log: LogEntry, isLeftOpen: boolean) {
  const { logId, data } = log
  const day = dayOfLog(log.date)
  await patient.fillsIn((isCorrected) => {
    const typed = { grade: isCorrected ? 1 : 2 } as const
    const key = `log ${logId}`
    return patient.saves(
      [{ key, says: { data: { ...Object(patient.records[key]?.data), ...typed } } }],
      editLogSymptomRequest.succeeded,
      changeConfirmed(edited({ ...log, opened: log, data: { ...data, ...typed } }, day)),
    )
  }, isLeftOpen)
}

const onShownLog = (
  happens: (patient: Patient, log: LogEntry, isLeftOpen: boolean) => Promise<unknown>,
  isMeant: (log: LogEntry) => boolean = () => true,
) =>
  deed(tuple(nat(3), boolean()), async (patient, [index, isLeftOpen]) => {
    const logs = Object.values(patient.phone.state.dashboard.logs).flat().filter(isMeant)
    if (logs.length) await happens(patient, logs[index % logs.length], isLeftOpen)
  })

async function deletesLog(patient: Patient, { logId }: LogEntry) {
  await patient.saves(
    [{ key: `log ${logId}` }],
    endOfDeletion(deleteLogRequest),
    deleteLogRequest({ logId }),
  )
}

export const readings = {
  hasRash: deed(constantFrom<(1 | 2)[]>(1, 2), hasRash),
  changesSymptom: onShownLog(changesSymptom, ({ data }) => 'grade' in data),
  deletesLog: onShownLog(deletesLog),
  feels: deed(constantFrom(40, 70), feels),
  hasTemperature: deed(constantFrom('36.8', '39.2'), hasTemperature),
  savesAgain: deed(constantFrom('as it was', 'corrected'), async (patient, how) =>
    patient.savesForm(how === 'corrected'),
  ),
}
