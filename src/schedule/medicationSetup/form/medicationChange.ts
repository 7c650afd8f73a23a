import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { parseMedicationData } from '../../carePlan/parseMedicationData'
import { editMedicationRequest, getAllMedicationsRequest } from '../../carePlan/requests'
import type { MedicationData, MedicationRecord } from '../../carePlan/types'
import type { EditedValues } from '../types'
import { validateMedication } from '../validation/validateMedication'
import { lastDayOf } from './lastDay'
import { completedData, editedData } from './medicationData'
import { openMedication } from './openMedication'
import type { OpenedMedication, Surroundings } from './openMedication'
import { isPlanChanged, withNewerMedication } from './withNewerMedication'

type Form = {
  opened: OpenedMedication
  surroundings: Surroundings
  target: { medicationId: string; isNavigatedFromCyclesList?: boolean }
}

/** One that another phone has deleted is sent as it was opened, and the backend says that it is gone. */
const changeOf = (
  { opened, surroundings, target }: Form,
  dataOf: (newest: OpenedMedication, record?: MedicationRecord) => MedicationData | undefined,
): RecordChange => ({
  fetch: getAllMedicationsRequest({ isWaitedFor: true }),
  save(records: MedicationRecord[]) {
    const record = records.find(({ medicationId }) => medicationId === target.medicationId)
    const newest = record
      ? openMedication(parseMedicationData(record), surroundings, new Date())
      : opened
    const medicationData = dataOf(newest, record)
    return medicationData && editMedicationRequest({ ...target, medicationData })
  },
})

/** Saves what the user has changed, on the newest version of the medication. */
export const medicationChange = (form: Form, typed: EditedValues) =>
  changeOf(form, (newest, record) => {
    const { medication, initialValues: newer } = newest
    const values = withNewerMedication(typed, { opened: form.opened.initialValues, newer })
    const errors = validateMedication(values, newest, formatCalendarDate(new Date()))
    if (Object.keys(errors).length > 0) return undefined
    const untouchedPlan = isPlanChanged(values, newer) ? undefined : record
    return { ...editedData(values, medication), untouchedPlan }
  })

/** Stops the medication on the chosen day, or today. */
export const medicationStop = (form: Form, days: [CalendarDate, CalendarDate]) =>
  changeOf(form, ({ medication, initialValues }, untouchedPlan) => {
    const lastDay = lastDayOf(medication, initialValues, days)
    return { ...completedData(initialValues, medication, lastDay), untouchedPlan }
  })
