/*
 * Converts the care plan's tables of choices into options for form inputs and finds the text for a
 * chosen id. The options are built once, at import, and carry the titles as the tables hold them.
 */
import { shownText } from '@/ui/text/keyOrText'
import { medicationCyclicSubFrequencies } from '../carePlan/cycleKinds'
import { medicationAmountUnits, medicationHowToTakeMethods } from '../carePlan/dosage'
import { dailyTimesPerDay } from '../carePlan/frequencies'
import { howOften } from '../carePlan/intervals'

type Choice<Id> = { id: Id; title: string }

/** What a choice of one of the care plan's tables reads as; nothing when the table lacks it. */
export function labelOf(choices: readonly Choice<unknown>[], chosenId: unknown) {
  // Compares strictly, so an id of '2' does not match 2.
  const choice = choices.find(({ id }) => id === chosenId)
  return choice && shownText(choice.title)
}

/**
 * Renames title to value and drops any other fields of the table's row.
 */
export const asOption = <Id>({ id, title }: Choice<Id>) => ({ id, value: title })

export const unitOptions = medicationAmountUnits.map(asOption)
export const howToTakeOptions = medicationHowToTakeMethods.map(asOption)
export const cycleOptions = medicationCyclicSubFrequencies.map(asOption)
export const intervalOptions = howOften.map(asOption)
export const dailyCountOptions = dailyTimesPerDay.map(asOption)
