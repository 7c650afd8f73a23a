import { isDateAfter, isPrevDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues } from '../types'

/** What is sent when the form is saved. */
export const editedData = (
  values: EditedValues,
  medication: MedicationFormValues,
): MedicationData => ({
  ...values,
  name: medication.name,
  externalId: medication.externalId,
  snomedId: medication.externalId,
  howToTake: values.howToTake || 'NOT_APPLICABLE',
  dosage:
    values.dosage === asTyped(medication.dosage)
      ? values.dosage.replace(',', '.')
      : readDose(values.dosage),
})

/** Stopping neither prolongs a medication nor ends it before it began. */
function stopDay({ startDate, endDate }: EditedValues, selectedDay: CalendarDate) {
  const day = endDate && isDateAfter(selectedDay, endDate) ? endDate : selectedDay
  return startOfDay(isPrevDate(day, startDate) ? startDate : day)
}

/** What is sent when a medication is stopped: itself as it was saved, with a last day. */
export const completedData = (
  initialValues: EditedValues,
  medication: MedicationFormValues,
  selectedDay: CalendarDate,
): MedicationData => ({
  ...editedData(initialValues, medication),
  endDate: stopDay(initialValues, selectedDay),
  completeMedication: true,
})
