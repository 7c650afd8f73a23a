import { Route } from '@/core/navigation/routes'

/** The screen of the Track tab that the card of each class opens. */
export const dailyLogRoutesMap = {
  SYMPTOMS: Route.LogSymptoms,
  TEMPERATURE: Route.TemperatureLogsList,
  FEELING: Route.LogFeeling,
  ACTIVITY: Route.LogSteps,
  WEIGHT: Route.WeightLogsList,
  SLEEP: Route.SleepLogsList,
  BLOOD_PRESSURE: Route.BloodPressureLogsList,
} as const
