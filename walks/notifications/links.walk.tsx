import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { RouteName } from '@/core/navigation/types'
import { receivedBranchLink } from '@/notifications/links/actions'
import { arriveAt, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

// Each is opened over the screen of the one before it.
const screensByPath: Record<string, RouteName> = {
  mycare: Route.DailySchedule,
  home: StackNavigatorRoute.Dashboard,
  log: Route.Track,
  reports: Route.ReportsRoot,
  'content/eula': Route.Content,
  articles: Route.Articles,
  symptoms: Route.SelectSymptom,
  'article/7': Route.SingleArticle,
  eq5d: Route.QuestionnaireEQ5D,
}

const linkTo = (path: string) =>
  receivedBranchLink({ params: { '+non_branch_link': `ostiva://${path}` }, uri: null })

walk(
  'every link opens its screen',
  async ({ dispatch }) => {
    for (const [path, route] of Object.entries(screensByPath)) {
      await dispatch(linkTo(path))
      await arriveAt(route)
      await wait()
    }
  },
  { signedInAs: 'empty' },
)
