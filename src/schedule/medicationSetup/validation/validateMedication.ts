import { isNormalInteger } from '../../carePlan/isNormalInteger'
import { NOTES_MAX_LENGTH } from '../../limits'
import { hasDays } from '../chosenDays'
import { isDigitsOnly, isGiven } from '../typedNumbers'
import type { CycleValues, EditedValues } from '../types'
import { dailyCountErrors, digitsError, doseError, notesError, timeErrors } from './commonRules'
import { errorMap, when } from './errorMap'

const ERRORS = 'app.mycare.medicationScreen.errors'

const missingDaysError = ({ chosenDays }: CycleValues) =>
  when(!hasDays(chosenDays), `${ERRORS}.specificDaysRequired`)

function cycleErrors(values: CycleValues) {
  switch (values.cyclicSubtype) {
    case 'CUSTOM_CYCLE_DAYS':
      return {
        daysInACycle: when(!isGiven(values.daysInACycle), `${ERRORS}.daysInACycleRequired`),
        chosenDays: missingDaysError(values),
      }
    case 'CUSTOM_PART_OF_A_TREATMENT_CYCLE':
      return {
        daysOn: digitsError(values.daysOn, `${ERRORS}.daysOnRequired`, `${ERRORS}.daysOnInvalid`),
        daysOff: digitsError(
          values.daysOff,
          `${ERRORS}.daysOffRequired`,
          `${ERRORS}.daysOffInvalid`,
        ),
      }
  }
}

function frequencyErrors(values: EditedValues) {
  const { frequency, howOften, numberOfDays } = values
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
      return {
        numberOfDays: when(
          isGiven(numberOfDays) && !isNormalInteger(numberOfDays),
          `${ERRORS}.numberOfDays`,
        ),
      }
    default:
      return { frequency: when(!frequency, `${ERRORS}.frequencyRequired`) }
  }
}

/** A dose that the backend holds already passes as it is, however it was written. */
export const validateMedication = (values: EditedValues, savedDosage: string) =>
  errorMap({
    dosage: values.dosage !== savedDosage && doseError(values.dosage),
    notes: notesError(values.notes, NOTES_MAX_LENGTH),
    startDate: when(!values.startDate, `${ERRORS}.startDateRequired`),
    numberOfCycles: when(
      isGiven(values.numberOfCycles) && !isDigitsOnly(values.numberOfCycles),
      `${ERRORS}.numberOfCyclesInvalid`,
    ),
    times: timeErrors(values.times, ''),
    ...frequencyErrors(values),
    ...dailyCountErrors(values),
  })
