import { isContentLink } from '@/content/pages/links'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { LinkRoute, LinkTarget } from './types'

const routesByWord = new Map<string, LinkRoute>([
  ['home', StackNavigatorRoute.Dashboard],
  ['mycare', StackNavigatorRoute.Schedule],
  ['log', StackNavigatorRoute.Track],
  ['reports', StackNavigatorRoute.Reports],
  ['articles', StackNavigatorRoute.Articles],
  ['article', Route.SingleArticle],
  ['content', Route.Content],
  ['symptoms', Route.SelectSymptom],
  ['eq5d', Route.QuestionnaireEQ5D],
  ['kelbrin', 'kelbrin'],
])

export const getRouteNameFromLinkParam = (word: string) => routesByWord.get(word) ?? ''

const routesOfAnItem: LinkRoute[] = [Route.SingleArticle, Route.Content]

/** Where "article/17" leads. Without its item such a screen would stay empty, so it stays shut. */
export function targetOfPath(deepLinkPath: string): LinkTarget {
  const [word, parameter] = deepLinkPath.split('/')
  const route = getRouteNameFromLinkParam(word)
  const lacksItem = routesOfAnItem.includes(route) && !isContentLink(parameter)
  return lacksItem ? { route: '' } : { route, parameter }
}
