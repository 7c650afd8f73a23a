import { select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { getCurrentModal } from '@/core/modals/selectors'
import { globalIsAt, globalIsInside } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute as Stack } from '@/core/navigation/routes'

/** The lists of a day in Track. Its other screens are forms, or lead to one. */
const pagesOfDay = [
  Route.Track,
  Route.LogSymptoms,
  Route.LogFeeling,
  Route.LogSteps,
  Route.TemperatureLogsList,
  Route.WeightLogsList,
  Route.SleepLogsList,
  Route.BloodPressureLogsList,
]

/** Whether a form or modal is open, which goes on with the day for which it was opened. */
export function* isDayInUse(): Steps<boolean> {
  if (yield* select(getCurrentModal)) return true
  return globalIsInside(Stack.Track)
    ? !globalIsAt(...pagesOfDay)
    : globalIsInside(Stack.Schedule) && !globalIsInside(Stack.ScheduleTopTabs)
}
