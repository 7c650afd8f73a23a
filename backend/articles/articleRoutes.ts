import type { FastifyInstance, FastifyRequest } from 'fastify'

import type {
  getArticlesRequest,
  getSingleArticleRequest,
  getTopArticlesRequest,
  setFavouriteArticleRequest,
} from '@/content/articles/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { Refusal } from '@backend/core/refusal'
import { now } from '@backend/core/state'
import type { State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { articlesFor, readerOf } from './library'
import { matchesOf, pageOf } from './listing'
import type { ListingQuery } from './listing'

const SUGGESTED = ['1', '2', '4', '7']

type OfArticle = { Params: { articleId: string; mark?: string } }

export function addArticleRoutes(server: FastifyInstance, state: State) {
  const removed = new Set<string>()
  const onOffer = (request: FastifyRequest) =>
    articlesFor(state, request).filter(({ articleId }) => !removed.has(articleId))

  function namedArticle(request: FastifyRequest<OfArticle>) {
    const { articleId } = request.params
    const article = onOffer(request).find((one) => one.articleId === articleId)
    if (!article) throw new Refusal(404, { msg: 'There is no such article', articleId })
    return article
  }

  server.get<{ Querystring: ListingQuery }>('/api/v1/articles', async (request, reply) => {
    const matches = matchesOf(onOffer(request), request.query)
    reply.header('Access-Control-Expose-Headers', 'x-total-count')
    reply.header('x-total-count', matches.length)
    return pageOf(matches, request.query) satisfies AnswerTo<typeof getArticlesRequest>
  })

  server.get<OfArticle>('/api/v1/articles/:articleId', async (request) => {
    const article = namedArticle(request)
    readerOf(state, accountOf(state, request)).readAt.set(article.articleId, now(state))
    return article satisfies AnswerTo<typeof getSingleArticleRequest>
  })

  server.post<OfArticle>('/api/v1/articles/:articleId/favourite/:mark', async (request) => {
    const { articleId } = namedArticle(request)
    const { favourites } = readerOf(state, accountOf(state, request))
    const favourite = request.params.mark === '1'
    if (favourite) favourites.add(articleId)
    else favourites.delete(articleId)
    return { articleId, favourite } satisfies AnswerTo<typeof setFavouriteArticleRequest>
  })

  server.get('/api/v1/current/feed', async (request) => {
    const articles = onOffer(request).filter(({ articleId }) => SUGGESTED.includes(articleId))
    return { articles } satisfies AnswerTo<typeof getTopArticlesRequest>
  })

  server.delete<OfArticle>('/control/articles/:articleId', async ({ params }) => {
    removed.add(params.articleId)
    return { ok: true }
  })
}
