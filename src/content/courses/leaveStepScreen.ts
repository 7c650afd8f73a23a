import { globalGoBack, globalIsAt } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'

/** The user may have gone elsewhere while a step was being saved, and then stays there. */
export function leaveStepScreen() {
  if (globalIsAt(Route.CoursesStep)) globalGoBack()
}
