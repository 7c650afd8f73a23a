import { globalNavigateIn } from './globalNavigation'
import { Route, StackNavigatorRoute as Stack } from './routes'
import type { TabRoute } from './tabs'

const ways: Record<TabRoute, () => void> = {
  [Stack.Dashboard]: () => globalNavigateIn(Stack.Dashboard, Stack.Dashboard),
  [Stack.Schedule]: () => globalNavigateIn(Stack.Schedule, Stack.ScheduleTopTabs),
  [Stack.Track]: () => globalNavigateIn(Stack.Track, Route.Track),
  [Stack.Reports]: () => globalNavigateIn(Stack.Reports, Route.ReportsRoot),
  [Stack.Articles]: () => globalNavigateIn(Stack.Articles, Route.Articles),
}

/** Shows a tab with its stack back at its first screen. */
export const openTab = (route: TabRoute) => ways[route]()
