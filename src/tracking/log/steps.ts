import { filterLogByClass } from './lists'
import type { LogEntry, LogType } from './types'

/** The four activity types whose logs are step counts, by where the count comes from. */
export const STEPS_TYPES_IDS = {
  ios: 'STEPS_APPLE_HEALTH',
  android: 'STEPS_GOOGLE_FIT',
  manual: 'STEPS_MANUAL_ADDITION',
  fitbit: 'STEPS_FITBIT',
} as const

export const getIsStepsItem = (identifier: string) =>
  Object.values<string>(STEPS_TYPES_IDS).includes(identifier)

export type StepsLogTypeIds = Partial<Record<keyof typeof STEPS_TYPES_IDS, number>>
/** Missing when the backend did not send it, or not yet. */
export type StepsCount = number | undefined
export type StepsValues = Partial<Record<'platformSteps' | 'manualSteps' | 'fitbitSteps', number>>

export function findStepsLogTypeIds(types: readonly LogType[]): StepsLogTypeIds {
  const idOf = (wanted: string) => types.find(({ identifier }) => identifier === wanted)?.logTypeId
  const { ios, android, manual, fitbit } = STEPS_TYPES_IDS
  return { ios: idOf(ios), android: idOf(android), manual: idOf(manual), fitbit: idOf(fitbit) }
}

/** What can be logged as an activity; of the steps only those that are typed. */
export const activityTypesOf = (types: readonly LogType[]) =>
  filterLogByClass(types, 'ACTIVITY').filter(
    ({ identifier }) => identifier === STEPS_TYPES_IDS.manual || !getIsStepsItem(identifier),
  )

/** What a day's list shows as activities. */
export const activitiesOf = (logs: readonly LogEntry[]) =>
  filterLogByClass(logs, 'ACTIVITY').filter(({ logType }) => !getIsStepsItem(logType))

/** The sum of the known counts. It is missing where one is missing and the other adds nothing. */
export const addSteps = (one: StepsCount, other: StepsCount): StepsCount =>
  (one ?? 0) + (other ?? 0) || (one === undefined ? one : other)

/** A phone and a wristband count the same walks, so only the larger count stands. */
export const largerSteps = (one: StepsCount, other: StepsCount): StepsCount =>
  Math.max(one ?? 0, other ?? 0) || addSteps(one, other)

function stepsOf(log?: LogEntry): StepsCount {
  const value = log ? log.data.value : 0
  return value === undefined ? undefined : Number(value)
}

/** A manual or a Fitbit log holds the day's whole figure; the phones' are added up. */
export function getStepsValues(logs: readonly LogEntry[]): StepsValues {
  const { ios, android, manual, fitbit } = STEPS_TYPES_IDS
  const logsOf = (identifier: string) => logs.filter(({ logType }) => logType === identifier)
  const fromPhones = [...logsOf(ios), ...logsOf(android)]
  return {
    platformSteps: fromPhones.map(stepsOf).reduce(addSteps, 0),
    manualSteps: stepsOf(logsOf(manual)[0]),
    fitbitSteps: stepsOf(logsOf(fitbit)[0]),
  }
}

/** What stands for a count that is not known. */
export const UNKNOWN = '–'

/** "1,230": no count of steps is more exact than three digits. */
export const formatSteps = (steps: number) =>
  steps.toLocaleString('en-US', { maximumSignificantDigits: 3 })
