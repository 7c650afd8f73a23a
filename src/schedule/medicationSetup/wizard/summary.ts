/*
 * Puts what is known of a medication into one translated line. Small helpers each turn one aspect
 * into a phrase, or into a falsy value when its answers are incomplete. summaryOf calls them in a
 * fixed order, drops the falsy results and joins the rest with commas, so no helper has to care
 * about its neighbours.
 */
import { I18n } from '@/i18n/I18n'
import { inWords } from '@/i18n/inWords'
import { medicationCyclicSubFrequencies } from '../../carePlan/cycleKinds'
import { medicationFrequency, medicationSummaryFrequencies } from '../../carePlan/frequencies'
import { howOften } from '../../carePlan/intervals'
import type { MedicationToAdd } from '../../carePlan/types'
import { weekDaysInWords } from '../../carePlan/weekDays'
import { labelOf } from '../choices'
import { hasDays, indexesOf } from '../chosenDays'
import { isGiven } from '../typedNumbers'
import { dailyCount } from './dailyCount'

const SUMMARY = 'app.mycare.addMedication.summary'

/**
 * Needs both parts: 500 and mg give "500 mg per dose", while 5 without a unit gives nothing.
 */
const dose = ({ dosage, dosageUnit }: MedicationToAdd) =>
  dosage && dosageUnit && I18n.t(`${SUMMARY}.dosage`, { dosage: `${dosage} ${dosageUnit}` })

const weekdays = ({ chosenDays }: MedicationToAdd) =>
  hasDays(chosenDays) && `${I18n.t('app.general.every')} ${weekDaysInWords(indexesOf(chosenDays))}`

/**
 * A custom cycle is spelled out when both counts are given, and 0 days off is a given count. Other
 * subtypes, and a custom one with a count missing, fall back to the label.
 */
const cycle = ({ cyclicSubtype, daysOn, daysOff }: MedicationToAdd) =>
  cyclicSubtype === 'CUSTOM_PART_OF_A_TREATMENT_CYCLE' && isGiven(daysOn) && isGiven(daysOff)
    ? I18n.t(`${SUMMARY}.daysOnOff`, { daysOn, daysOff })
    : labelOf(medicationCyclicSubFrequencies, cyclicSubtype)

/**
 * The frequency alone decides which answers are read, so leftovers of another kind, such as a
 * cyclicSubtype under DAILY, do not show.
 */
function rhythm(medication: MedicationToAdd) {
  const { frequency } = medication
  switch (frequency) {
    case 'SPECIFIC_DAYS':
      // Without chosen days weekdays returns false, not undefined, so this fallback needs the
      // logical or; a nullish check would let false through.
      return weekdays(medication) || labelOf(medicationFrequency, frequency)
    case 'INTERVAL_DAYS':
      return labelOf(howOften, medication.howOften) ?? labelOf(medicationFrequency, frequency)
    case 'CYCLIC':
      return cycle(medication)
    default:
      return labelOf(medicationSummaryFrequencies, frequency)
  }
}

function dosesADay(medication: MedicationToAdd) {
  const { dailyNumberOfTimes, times } = medication
  if (!dailyNumberOfTimes) return undefined
  // The count comes from dailyCount, not from the field itself, which may be OTHER. With a typed 7
  // the phrase becomes "7 times a day".
  const doses = I18n.t(`${SUMMARY}.dailyNumberOfTimes`, { count: dailyCount(medication) })
  return times?.length ? `${doses} (${inWords(times)})` : doses
}

/**
 * The typed text is turned into a number because the count selects the plural: "1" reads "1 day"
 * and "10" reads "10 days".
 */
const duration = ({ numberOfDays }: MedicationToAdd) =>
  isGiven(numberOfDays) && I18n.t(`${SUMMARY}.numberOfDays`, { count: Number(numberOfDays) })

/** What is known of the medication so far: "Paracetamol, 500 mg per dose, Daily". */
export const summaryOf = (medication: MedicationToAdd) =>
  [
    medication.name,
    dose(medication),
    rhythm(medication),
    dosesADay(medication),
    duration(medication),
  ]
    .filter(Boolean)
    .join(', ')
