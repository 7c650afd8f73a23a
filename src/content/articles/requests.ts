import { listOf, record } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { anArticle } from './readers'
import type { Article, ArticleId, FavouriteWish, PageQuery } from './types'

// `params` could hold only one tag, as all of them have the same name in the address.
const pageAddress = ({ page, tags, searchQuery, searchBy }: PageQuery) =>
  api`api/v1/articles?page=${page}` +
  `${tags}&search=${encodeURIComponent(searchQuery)}` +
  (searchBy ? `&searchBy=${searchBy}` : '')

export const getArticlesRequest = defineRequest<PageQuery, Article[]>(
  'GET_ARTICLES_REQUEST',
  (query) => ({ method: 'get', url: pageAddress(query) }),
  { reads: listOf(anArticle) },
)

/** An earlier page once more, for the articles that have moved up into it since it was loaded. */
export const getMissedArticlesRequest = defineRequest<
  PageQuery & { before?: ArticleId },
  Article[]
>('GET_MISSED_ARTICLES_REQUEST', (query) => ({ method: 'get', url: pageAddress(query) }), {
  reads: listOf(anArticle),
})

export const getSingleArticleRequest = defineRequest<{ articleId: ArticleId }, Article>(
  'GET_SINGLE_ARTICLE_REQUEST',
  ({ articleId }) => ({ method: 'get', url: api`api/v1/articles/${articleId}` }),
  {
    reads: anArticle,
    isWaitedFor: true,
    failureTexts: { 404: 'app.articles.single.errors.notFound' },
  },
)

export const setFavouriteArticleRequest = defineRequest<FavouriteWish, object>(
  'SET_FAVOURITE_ARTICLE_REQUEST',
  ({ articleId, isFavourite }) => ({
    method: 'post',
    url: api`api/v1/articles/${articleId}/favourite/${isFavourite ? 1 : 0}`,
  }),
)

export const getTopArticlesRequest = defineRequest<void, { articles: Article[] }>(
  'GET_TOP_ARTICLES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/feed` }),
  { reads: record({ articles: listOf(anArticle) }) },
)
