/*
 * Turns what was logged of one class into the text of its card. getDailyLogItemText looks the
 * class up in one of two tables: invitations while nothing counts as logged, or summaries, whose
 * functions get the logs and the units of the user. Both tables are full Records, so a new
 * DailyLogClass does not compile until it has an entry in each. Most summaries read the first log
 * alone, so the order in which the logs arrive decides which one is shown.
 */
import type { WeightUnitId } from '@/accounts/user/units'
import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { percentOf } from '@/tracking/feelings/feelingScale'
import { getIsStepsItem, STEPS_TYPES_IDS } from '@/tracking/log/steps'
import type { DailyLogClass, LogEntry } from '@/tracking/log/types'
import { calculateDuration } from '@/tracking/vitalSigns/sleep/night'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { hasFigure } from './currentLogs'
import type { CurrentLogs } from './currentLogs'

type Units = {
  selectedWeightUnit: { id: WeightUnitId }
  selectedTemperatureUnit: { id: string; name: string }
}

const invitations: Record<DailyLogClass, TranslationKey> = {
  SYMPTOMS: 'app.dashboard.completeDailyLog.symptom.notLogged',
  TEMPERATURE: 'app.dashboard.completeDailyLog.temperature.notLogged',
  FEELING: 'app.dashboard.completeDailyLog.feeling.notLogged',
  ACTIVITY: 'app.dashboard.completeDailyLog.activity.notLogged',
  WEIGHT: 'app.dashboard.completeDailyLog.weight.notLogged',
  SLEEP: 'app.dashboard.completeDailyLog.sleep.notLogged',
  BLOOD_PRESSURE: 'app.dashboard.completeDailyLog.bloodPressure.notLogged',
}

/** Devices count the same walks, so only the largest count is added to the steps typed in. */
function sumOfSteps(logs: LogEntry[]) {
  const { ios, android, fitbit, manual } = STEPS_TYPES_IDS
  // A value that is missing or not a number counts as 0, since a single NaN would spoil the whole
  // sum.
  const countsOf = (...types: string[]) =>
    logs.filter(({ logType }) => types.includes(logType)).map(({ data }) => Number(data.value) || 0)
  // The leading 0 keeps Math.max from giving -Infinity when no device has counted. With 4000 from
  // one device, 5200 from another and 300 typed in, counted is 5200 and the sum 5500.
  const counted = Math.max(0, ...countsOf(ios, android, fitbit))
  return Math.round(countsOf(manual).reduce((sum, count) => sum + count, counted))
}

function activitySummary(logs: LogEntry[]) {
  const steps = logs.filter(({ logType }) => getIsStepsItem(logType))
  // Steps without a figure are unknown, not zero, so their line is left out. With no step entries
  // at all this is false, and the card does state a count of 0.
  const areStepsUnknown = steps.length > 0 && !steps.some(hasFigure)
  const activities = I18n.t('app.dashboard.completeDailyLog.activity.logged.activities', {
    count: logs.length - steps.length,
  })
  if (areStepsUnknown) return activities
  const count = sumOfSteps(steps)
  return `${I18n.t('app.dashboard.completeDailyLog.activity.logged.steps', { count })}\n${activities}`
}

/**
 * The summaries that take the first log apart would throw on an empty list; they are called only
 * when isLogged is true.
 */
const summaries: Record<DailyLogClass, (logs: LogEntry[], units: Units) => string> = {
  SYMPTOMS: (logs) =>
    I18n.t('app.dashboard.completeDailyLog.symptom.logged', { count: logs.length }),
  TEMPERATURE: ([{ data }], { selectedTemperatureUnit: shown }) =>
    I18n.t('app.dashboard.completeDailyLog.temperature.logged', {
      value: convertTemperature(data.value ?? '', data.unit, shown.id),
      unit: shown.name,
    }),
  FEELING: ([latest]) =>
    I18n.t('app.dashboard.completeDailyLog.feeling.logged', { value: percentOf(latest) }),
  ACTIVITY: activitySummary,
  WEIGHT: ([{ data }], { selectedWeightUnit: shown }) =>
    I18n.t('app.dashboard.completeDailyLog.weight.logged', {
      value: getWeightLabel(data.value ?? '', data.unit, shown.id),
    }),
  // Whole hours only: from 23:30 to 06:10 is 400 minutes, 400 / 60 is about 6.67, and the card
  // says 6.
  SLEEP: ([{ data }]) =>
    I18n.t('app.dashboard.completeDailyLog.sleep.logged', {
      count: Math.trunc(calculateDuration(data.bedTime, data.wakeupTime) / 60),
    }),
  BLOOD_PRESSURE: ([{ data }]) =>
    I18n.t('app.dashboard.completeDailyLog.bloodPressure.logged', {
      systolic: data.systolic,
      diastolic: data.diastolic,
    }),
}

/** What was logged of a class today, or the invitation to log it. */
export const getDailyLogItemText = ({ logType, logs, isLogged, ...units }: CurrentLogs & Units) =>
  isLogged ? summaries[logType](logs, units) : I18n.t(invitations[logType])
