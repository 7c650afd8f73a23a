import { boolean, constantFrom, nat, tuple } from 'fast-check'

import { changeUnits } from '@/accounts/user/actions'
import { setUserTemperatureUnitRequest } from '@/accounts/user/requests'
import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import type { TemperatureUnitId } from '@/accounts/user/units'
import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { dayOfLog, readLogTime, toLogTime } from '@/core/time/logTime'
import {
  saveBloodPressure,
  saveSymptom,
  saveSymptomChange,
  saveTemperature,
} from '@/tracking/log/actions'
import { getLogDate } from '@/tracking/log/logDates'
import { deleteLogRequest } from '@/tracking/log/requests'
import { getSelectedLogDate } from '@/tracking/log/selectors'
import {
  editLogSymptomRequest,
  submitLogBloodPressureRequest,
  submitLogFeelingRequest,
  submitLogSymptomRequest,
  submitLogTemperatureRequest,
} from '@/tracking/log/submitRequests'
import type { Grade, LogEntry } from '@/tracking/log/types'
import { isDangerousGrade } from '@/tracking/symptoms/grades/grades'
import { getBloodPressureType } from '@/tracking/vitalSigns/bloodPressure/bloodPressureType'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { isNormalTemperature } from '@/tracking/vitalSigns/temperature/normalRange'
import { logTypeOf } from '@backend/tracking/logTypes'
import type { Patient } from '../patient'
import { deed } from './deed'

/** This patient chooses no earlier day on Track: each new reading is of now. */
function timeOfNewForm(patient: Patient) {
  const date = getLogDate(getSelectedLogDate(patient.phone.state))
  if (date !== toLogTime(Date.now())) patient.complain([`a new reading is of ${date}`])
  return date
}

async function feels(patient: Patient, percentage: number) {
  const date = timeOfNewForm(patient)
  await patient.fillsIn((isCorrected) => {
    const value = isCorrected ? 50 : percentage
    return patient.saves(
      [{ says: { logType: 'FEELING', data: { value: (value / 100).toFixed(2) }, date } }],
      submitLogFeelingRequest.succeeded,
      submitLogFeelingRequest({ value, date }),
    )
  })
}

/** The patient types it in the unit that the form shows at that moment. */
async function hasTemperature(patient: Patient, celsius: string) {
  const date = timeOfNewForm(patient)
  await patient.fillsIn((isCorrected) => {
    const value = isCorrected ? '37.3' : celsius
    const warning = isNormalTemperature(value) ? undefined : 'DANGEROUS_TEMPERATURE_MODAL'
    const unit = getSelectedTemperatureUnit(patient.phone.state).id
    const typed = convertTemperature(value, 'celsius', unit)
    return patient.saves(
      [{ says: { logType: 'TEMPERATURE', data: { value }, date }, warning }],
      submitLogTemperatureRequest.succeeded,
      saveTemperature({ value: typed, unit, date, notes: '' }),
    )
  })
}

const choosesUnit = (patient: Patient, temperatureUnit: TemperatureUnitId) =>
  patient.saves(
    [{ key: 'account', says: { temperatureUnit } }],
    setUserTemperatureUnitRequest.succeeded,
    changeUnits({ units: { temperatureUnit } }),
  )

async function hasBloodPressure(patient: Patient, systolic: string) {
  const date = timeOfNewForm(patient)
  await patient.fillsIn((isCorrected) => {
    const value = { systolic: isCorrected ? '125' : systolic, diastolic: '80' }
    const warning = getBloodPressureType('80', value.systolic)
      ? 'DANGEROUS_BLOOD_PRESSURE_MODAL'
      : undefined
    return patient.saves(
      [{ says: { logType: 'BLOOD_PRESSURE', data: value, date }, warning }],
      submitLogBloodPressureRequest.succeeded,
      saveBloodPressure({ value, date }),
    )
  })
}

const rash = logTypeOf('RASH')
const adviceOn = (grade: Grade) =>
  isDangerousGrade(rash, grade) ? 'HIGH_SEVERITY_SYMPTOM_MODAL' : undefined

async function hasRash(patient: Patient, grade: Grade) {
  const date = timeOfNewForm(patient)
  const { logTypeId } = rash
  await patient.fillsIn((isCorrected) => {
    const data = { grade: isCorrected ? 3 : grade, notes: '' } as const
    return patient.saves(
      [{ says: { logTypeId, data, date }, warning: adviceOn(data.grade) }],
      submitLogSymptomRequest.succeeded,
      saveSymptom({ ...rash, ...data, date }),
    )
  })
}

async function changesSymptom(patient: Patient, log: LogEntry, isLeftOpen: boolean) {
  const { logId } = log
  const day = dayOfLog(log.date)
  let opened = log
  await patient.fillsIn(async (isCorrected) => {
    const { symptoms = [] } = patient.phone.state.log.logs.logged
    opened = symptoms.find((one) => one.logId === logId) ?? opened
    const { data } = opened
    const typed = { grade: isCorrected ? 3 : 2 } as const
    if (data.grade === typed.grade) return false
    const key = `log ${logId}`
    const says = { data: { ...Object(patient.records[key]?.data), ...typed } }
    const draft = { ...rash, ...opened, opened, data: { ...data, ...typed } }
    return patient.saves(
      [{ key, says, warning: adviceOn(typed.grade) }],
      editLogSymptomRequest.succeeded,
      saveSymptomChange({ draft, day }),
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

/** The form takes no time that is still to come here, as it may be after a flight west. */
const canBeChanged = ({ data, date }: LogEntry) =>
  'grade' in data && readLogTime(date) <= new Date()

export const readings = {
  hasRash: deed(constantFrom<Grade[]>(1, 3), hasRash),
  changesSymptom: onShownLog(changesSymptom, canBeChanged),
  deletesLog: onShownLog(deletesLog),
  feels: deed(constantFrom(40, 70), feels),
  hasTemperature: deed(constantFrom('36.8', '39.2'), hasTemperature),
  hasBloodPressure: deed(constantFrom('120', '200'), hasBloodPressure),
  choosesUnit: deed(constantFrom<TemperatureUnitId[]>('celsius', 'fahrenheit'), choosesUnit),
  savesAgain: deed(constantFrom('as it was', 'corrected'), async (patient, how) =>
    patient.savesForm(how === 'corrected'),
  ),
}
