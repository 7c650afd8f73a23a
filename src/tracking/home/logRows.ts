import type { WeightUnitId } from '@/accounts/user/units'
import { Route } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { I18n } from '@/i18n/I18n'
import { latestFeelingText } from '../feelings/feelingScale'
import { logClassNames } from '../log/classNames'
import { latestFirst } from '../log/lists'
import type { Logged } from '../log/state'
import type { DailyLogClass } from '../log/types'
import { calculateSleepTime } from '../vitalSigns/sleep/night'
import { convertTemperature } from '../vitalSigns/temperature/conversion'
import { getWeightLabel } from '../vitalSigns/weight/conversion'
import { activityText } from './activityText'

/** All that the rows tell of a day. */
export type Day = {
  logged: Logged
  steps: { steps?: number; title: string }
  temperatureUnit: { id: string; name: string }
  weightUnit: WeightUnitId
}

type Summary = { title: string; subtitle?: string; route: PlainRoute }
export type LogRow = Summary & { id: DailyLogClass }

const asLatestOf = (logs: unknown[], text: string) =>
  logs.length > 1 ? `${text} ${I18n.t('app.logs.log.latestLog')}` : text

function symptoms({ logged }: Day): Summary {
  const count = logged.symptoms.length
  if (count === 0) return { title: I18n.t(logClassNames.SYMPTOMS), route: Route.LogSymptoms }
  return {
    title: I18n.t('app.logs.log.categories.symptoms.dataShort', { count }),
    subtitle: I18n.t('app.logs.log.categories.symptoms.keepLogging'),
    route: Route.LogSymptoms,
  }
}

function temperature({ logged: { temperature: logs }, temperatureUnit: unit }: Day): Summary {
  if (logs.length === 0)
    return {
      title: I18n.t(logClassNames.TEMPERATURE),
      route: Route.LogTemperature,
    }
  const { value = '', unit: loggedUnit } = logs[0].data
  const latestLog = `${convertTemperature(value, loggedUnit, unit.id)}${unit.name}`
  return {
    title: I18n.t('app.logs.log.categories.temperature.latestLog', { latestLog }),
    subtitle: I18n.t('app.logs.log.categories.temperature.data', { count: logs.length }),
    route: Route.TemperatureLogsList,
  }
}

function feeling({ logged }: Day): Summary {
  const title = latestFeelingText(logged.feeling)
  if (!title) return { title: I18n.t(logClassNames.FEELING), route: Route.FeelingSeverity }
  return { title, route: Route.LogFeeling }
}

const activity = ({ logged, steps }: Day): Summary => ({
  title: activityText(steps.steps, logged.activities.length) || I18n.t(logClassNames.ACTIVITY),
  subtitle: steps.title,
  route: Route.LogSteps,
})

function weight({ logged: { weight: logs }, weightUnit }: Day): Summary {
  if (logs.length === 0) return { title: I18n.t(logClassNames.WEIGHT), route: Route.LogWeight }
  const { value = '', unit } = logs[0].data
  return {
    title: asLatestOf(logs, getWeightLabel(value, unit, weightUnit)),
    route: Route.WeightLogsList,
  }
}

function sleep({ logged: { sleep: logs } }: Day): Summary {
  if (logs.length === 0) return { title: I18n.t(logClassNames.SLEEP), route: Route.LogSleep }
  return {
    title: `${calculateSleepTime(logs)} ${I18n.t('app.logs.log.categories.sleep.lastLog')}`,
    route: Route.SleepLogsList,
  }
}

function bloodPressure({ logged: { bloodPressure: logs } }: Day): Summary {
  if (logs.length === 0) {
    return {
      title: I18n.t(logClassNames.BLOOD_PRESSURE),
      route: Route.LogBloodPressure,
    }
  }
  const { systolic, diastolic } = latestFirst(logs)[0].data
  return {
    title: asLatestOf(logs, `${systolic}/${diastolic}`),
    subtitle: I18n.t('app.logs.log.categories.bloodPressure.data', { count: logs.length }),
    route: Route.BloodPressureLogsList,
  }
}

const logTypesScheme: Record<DailyLogClass, (day: Day) => Summary> = {
  SYMPTOMS: symptoms,
  TEMPERATURE: temperature,
  FEELING: feeling,
  ACTIVITY: activity,
  WEIGHT: weight,
  SLEEP: sleep,
  BLOOD_PRESSURE: bloodPressure,
}

/** What the daily log says of one class, and where a press leads: to its list, or to its form. */
export const logRowOf = (id: DailyLogClass, day: Day): LogRow => ({
  id,
  ...logTypesScheme[id](day),
})
