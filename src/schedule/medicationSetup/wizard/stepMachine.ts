import type { MedicationToAdd } from '../../carePlan/types'
import { stepsData } from './stepsData'
import type { StepAnswers, StepName } from './stepsData'

export type Position = {
  steps: StepName[]
  index: number
  navigateBack: boolean
}

export const firstPosition = (isAsNeeded: boolean): Position => ({
  steps: [isAsNeeded ? 'AsRequiredMedication' : 'Dosage'],
  index: 0,
  navigateBack: false,
})

export const currentStep = ({ steps, index }: Position) => steps[index]

export const stepBack = (position: Position): Position => ({
  ...position,
  index: position.index - 1,
  navigateBack: true,
})

/** The steps of a scheduled medication, as far as the answers so far lead. */
function stepsFor({ dosage, dosageUnit, isCyclic, times }: MedicationToAdd): StepName[] {
  if (!dosage || !dosageUnit) return ['Dosage']
  if (isCyclic === null) return ['Dosage', 'Frequency']
  if (!times) return ['Dosage', 'Frequency', 'ReminderTime']
  const duration = isCyclic ? 'StartDateNumberOfCycles' : 'StartDateNumberOfDays'
  return ['Dosage', 'Frequency', 'ReminderTime', duration]
}

const unanswered = (steps: StepName[]): StepAnswers =>
  Object.fromEntries(steps.flatMap((step) => stepsData[step].fields).map((field) => [field, null]))

/**
 * Where the answers lead. When an earlier step was answered anew and a later one drops out by it,
 * all later answers are to be forgotten.
 */
export function stepForward(
  { steps, index }: Position,
  medication: MedicationToAdd,
): { position: Position; forgotten?: StepAnswers } {
  // The last step stays while the medication is sent, and after that has failed.
  const moveOn = (list: StepName[]) => ({
    steps: list,
    index: Math.min(index + 1, list.length - 1),
    navigateBack: false,
  })
  if (steps.includes('AsRequiredMedication')) return { position: moveOn(steps) }

  const newSteps = stepsFor(medication)
  const laterSteps = steps.slice(index + 1)
  if (laterSteps.length === 0) return { position: moveOn(newSteps) }
  if (steps.every((step) => newSteps.includes(step))) return { position: moveOn(steps) }
  return { position: moveOn(newSteps), forgotten: unanswered(laterSteps) }
}
