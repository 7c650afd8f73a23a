import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { isNormalInteger } from '../../carePlan/isNormalInteger'
import { NOTES_MAX_LENGTH } from '../../limits'
import { hasDays } from '../chosenDays'
import type { OpenedMedication } from '../form/openMedication'
import { isDigitsOnly, isGiven } from '../typedNumbers'
import type { CycleValues, EditedValues } from '../types'
import {
  dailyCountErrors,
  dayCountError,
  doseError,
  limitError,
  LONGEST_COURSE,
  notesError,
  timeErrors,
} from './commonRules'
import { endingErrors } from './endingErrors'
import { errorMap, when } from './errorMap'

const ERRORS = 'app.mycare.medicationScreen.errors'

const missingDaysError = ({ chosenDays }: CycleValues) =>
  when(!hasDays(chosenDays), `${ERRORS}.specificDaysRequired`)

function cycleErrors(values: CycleValues) {
  switch (values.cyclicSubtype) {
    case 'CUSTOM_CYCLE_DAYS':
      return {
        daysInACycle: dayCountError(
          values.daysInACycle,
          `${ERRORS}.daysInACycleRequired`,
          'app.mycare.addMedication.steps.cyclicSubFrequency.daysInACycle.errors.invalid',
        ),
        chosenDays: missingDaysError(values),
      }
    case 'CUSTOM_PART_OF_A_TREATMENT_CYCLE':
      return {
        daysOn: dayCountError(values.daysOn, `${ERRORS}.daysOnRequired`, `${ERRORS}.daysOnInvalid`),
        daysOff: dayCountError(
          values.daysOff,
          `${ERRORS}.daysOffRequired`,
          `${ERRORS}.daysOffInvalid`,
        ),
      }
  }
}

/** A care team may have set an end that lies far off, which holds up no other change. */
function courseLengthError({ numberOfDays, endDate, timetable }: EditedValues) {
  if (!isGiven(numberOfDays)) return false
  const storedLength = endDate && daysBetween(timetable.shown.startDate, endDate) + 1
  return (
    when(!isNormalInteger(numberOfDays), `${ERRORS}.numberOfDays`) ||
    (Number(numberOfDays) !== storedLength && limitError(numberOfDays, LONGEST_COURSE))
  )
}

function frequencyErrors(values: EditedValues) {
  const { frequency, howOften } = values
  switch (frequency) {
    case 'CYCLIC':
      return cycleErrors(values)
    case 'SPECIFIC_DAYS':
      return { chosenDays: missingDaysError(values) }
    case 'INTERVAL_DAYS':
      return {
        howOften: when(!howOften && !values.unlistedInterval, `${ERRORS}.frequencyRequired`),
      }
    case 'DAILY':
      return { numberOfDays: courseLengthError(values) }
    default:
      return { frequency: when(!frequency, `${ERRORS}.frequencyRequired`) }
  }
}

/** A dose that the backend holds already passes as it is, however it was written. */
export const validateMedication = (
  values: EditedValues,
  opened: OpenedMedication,
  today: CalendarDate,
) => ({
  ...endingErrors(values, opened, today),
  ...errorMap({
    dosage: values.dosage !== opened.initialValues.dosage && doseError(values.dosage),
    notes: notesError(values.notes, NOTES_MAX_LENGTH),
    startDate: when(!values.startDate, `${ERRORS}.startDateRequired`),
    numberOfCycles:
      when(
        isGiven(values.numberOfCycles) && !isDigitsOnly(values.numberOfCycles),
        `${ERRORS}.numberOfCyclesInvalid`,
      ) || limitError(values.numberOfCycles, LONGEST_COURSE),
    times: timeErrors(values.times, ''),
    ...frequencyErrors(values),
    ...dailyCountErrors(values),
  }),
})
