import { StackNavigatorRoute } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'

/** Whether the screen that follows a saved profile is a new user's first sight of the app. */
export const entersApp = (nextScreen?: PlainRoute) =>
  nextScreen === StackNavigatorRoute.Dashboard || nextScreen === StackNavigatorRoute.Schedule
