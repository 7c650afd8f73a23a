import { createSelector } from '@reduxjs/toolkit'

import { readDate } from '@/core/time/dates'
import { formatShortDate } from '@/core/time/formats'
import type { WithDashboard } from '@/dashboard/types'
import { isSameList, PAGE_SIZE } from './paging'
import { recentArticlesTagId } from './tags'
import type { Article, WithArticles } from './types'

export const getTopArticles = ({ dashboard }: WithDashboard) => dashboard.topArticles

export const getSelectedTags = ({ articles }: WithArticles) => articles.selectedTags
export const getSearchQuery = ({ articles }: WithArticles) => articles.searchQuery
export const getIsSearchViewVisible = ({ articles }: WithArticles) => articles.isSearchViewVisible
export const getListQuery = ({ articles }: WithArticles) => articles.listQuery
export const getCurrentPage = ({ articles }: WithArticles) => articles.currentPage
export const getIsLastPage = ({ articles }: WithArticles) => articles.isLastPage
export const getTotalCount = ({ articles }: WithArticles) => articles.totalCount
export const getCurrentArticle = ({ articles }: WithArticles) => articles.currentArticle
export const getIsConfirmationDisplayed = ({ articles }: WithArticles) =>
  articles.isConfirmationDisplayed
export const getConfirmationMessage = ({ articles }: WithArticles) => articles.confirmationMessage
export const getIsArticleOpenedExternally = ({ articles }: WithArticles) =>
  articles.isArticleOpenedExternally
export const getIsRecentArticlesSelected = ({ articles }: WithArticles) =>
  recentArticlesTagId in articles.selectedTags

/** Pages shift when the library changes between them, so that an article can come twice. */
export const getArticleList = createSelector(
  [({ articles }: WithArticles) => articles.articleList],
  (loaded) =>
    loaded.filter(
      ({ articleId }, index) => loaded.findIndex((one) => one.articleId === articleId) === index,
    ),
)

export const getWantedQuery = ({ articles }: WithArticles) => articles.wantedQuery

/** While a new list is on its way, and after it has failed, the one before is still shown. */
export const getIsListAsWanted = ({ articles: { listQuery, wantedQuery } }: WithArticles) =>
  !!listQuery && isSameList(listQuery, wantedQuery)

/** A short list has no second page, unless it is short because a withdrawn article has left it. */
export function getHasFurtherPage(state: WithArticles) {
  const loaded = getArticleList(state).length
  const isShort = loaded < PAGE_SIZE && loaded >= getTotalCount(state)
  return loaded > 0 && !isShort && !getIsLastPage(state)
}

type ReadingDay = { title: string; data: Article[] }

export const getRecentArticleList = createSelector([getArticleList], (articles): ReadingDay[] => {
  const days = new Map<string, Article[]>()
  for (const article of articles) {
    const read = readDate(article.read)
    if (!read) continue
    const title = formatShortDate(read)
    days.set(title, [...(days.get(title) ?? []), article])
  }
  return [...days].map(([title, data]) => ({ title, data }))
})
