import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { formatShortDate, onOneLine } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { cycleLengthOf, endDateOf } from '../../carePlan/formatMedicationData'
import type { OpenedMedication } from '../form/openMedication'
import type { EditedValues } from '../types'
import { errorMap, when } from './errorMap'

const ERRORS = 'app.mycare.medicationScreen.errors'

const isOver = (values: EditedValues, today: CalendarDate) => (endDateOf(values) ?? today) < today

/** Cycles that were put off stay so, unless a new first day or length has all of them counted anew. */
const areCountedAnew = (values: EditedValues, known: EditedValues) =>
  Number(cycleLengthOf(values)) !== Number(cycleLengthOf(known)) ||
  !isDateCurrent(values.startDate, known.startDate)

function cyclesByNow(values: EditedValues, today: CalendarDate) {
  const length = Number(cycleLengthOf(values))
  return length > 0 ? Math.floor(daysBetween(values.startDate, today) / length) + 1 : 0
}

const cyclesBegun = ({ medication }: OpenedMedication, today: CalendarDate) =>
  medication.cycles.filter(({ startDate }) => formatCalendarDate(startDate) <= today).length

/**
 * No edit ends a medicine before today: all its next doses would be gone unseen. Stopping it has a
 * button of its own.
 */
export function endingErrors(values: EditedValues, opened: OpenedMedication, today: CalendarDate) {
  if (isOver(opened.initialValues, today)) return {}
  const { frequency, startDate, numberOfCycles } = values
  const isEnded = isOver(values, today)
  const date = onOneLine(formatShortDate(startDate))
  switch (frequency) {
    case 'DAILY': {
      const day = daysBetween(startDate, today) + 1
      return errorMap({ numberOfDays: isEnded && I18n.t(`${ERRORS}.countDays`, { date, day }) })
    }
    case 'CYCLIC': {
      const isAnew = areCountedAnew(values, opened.initialValues)
      const cycle = isAnew ? cyclesByNow(values, today) : cyclesBegun(opened, today)
      const isTooFew = Number(numberOfCycles) > 0 && Number(numberOfCycles) < cycle
      const words = isAnew ? 'countCyclesAnew' : 'countCycles'
      return errorMap({
        startDate: when(isEnded, `${ERRORS}.endsTooEarly`),
        numberOfCycles: isTooFew && I18n.t(`${ERRORS}.${words}`, { date, cycle }),
      })
    }
    default:
      return errorMap({ endDate: when(isEnded, `${ERRORS}.endsTooEarly`) })
  }
}
