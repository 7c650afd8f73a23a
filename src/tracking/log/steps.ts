import { filterLogByClass } from './lists'
import type { LogClass, LogEntry, LogType } from './types'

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
export type StepsValues = { platformSteps: number; manualSteps: number; fitbitSteps: number }

export function findStepsLogTypeIds(types: readonly LogType[]): StepsLogTypeIds {
  const idOf = (wanted: string) => types.find(({ identifier }) => identifier === wanted)?.logTypeId
  const { ios, android, manual, fitbit } = STEPS_TYPES_IDS
  return { ios: idOf(ios), android: idOf(android), manual: idOf(manual), fitbit: idOf(fitbit) }
}

/** The steps types that are not offered as activities. */
export const getLogTypeIdsBlackList = ({ ios, android, fitbit }: StepsLogTypeIds) => [
  ios,
  android,
  fitbit,
]

/** The steps types, none of which is listed among a day's activities. */
export const getLogsBlackList = (ids: StepsLogTypeIds) => [
  ...getLogTypeIdsBlackList(ids),
  ids.manual,
]

export const filterActivities = <Item extends { logClass: LogClass; logTypeId: number }>(
  items: readonly Item[],
  excludedIds: readonly (number | undefined)[],
) => filterLogByClass(items, 'ACTIVITY').filter(({ logTypeId }) => !excludedIds.includes(logTypeId))

const stepsOf = (log?: LogEntry) => Number(log?.data?.value) || 0

/** A manual or a Fitbit log holds the day's whole figure; the phones' are added up. */
export function getStepsValues(logs: readonly LogEntry[], ids: StepsLogTypeIds): StepsValues {
  const logsOf = (id?: number) => logs.filter(({ logTypeId }) => logTypeId === id)
  const fromPhones = [...logsOf(ids.ios), ...logsOf(ids.android)]
  return {
    platformSteps: fromPhones.reduce((sum, log) => sum + stepsOf(log), 0),
    manualSteps: stepsOf(logsOf(ids.manual)[0]),
    fitbitSteps: stepsOf(logsOf(ids.fitbit)[0]),
  }
}

/** "1,230": no count of steps is more exact than three digits. */
export const formatSteps = (steps: number) =>
  steps.toLocaleString('en-US', { maximumSignificantDigits: 3 })
