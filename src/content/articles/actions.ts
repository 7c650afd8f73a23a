import { createAction } from '@reduxjs/toolkit'

import type { ArticleId, ArticleSearch, ArticleTag } from './types'

export const setSelectedArticle = createAction<{ articleId: ArticleId }>('SET_SELECTED_ARTICLE')
export const resetCurrentArticle = createAction('RESET_CURRENT_ARTICLE')

export const setSelectedTags = createAction<{ tag: ArticleTag }>('SET_SELECTED_TAGS')
/** Back to the whole library, without tags and without a search. */
export const resetSelectedTags = createAction('RESET_SELECTED_TAGS')
export const setSearchArticlesQuery = createAction<ArticleSearch>('SET_SEARCH_ARTICLES_QUERY')
export const setIsSearchViewVisible = createAction<boolean>('SET_IS_SEARCH_VIEW_VISIBLE')

export const resetCurrentPage = createAction('RESET_CURRENT_PAGE')
export const incrementCurrentPage = createAction('INCREMENT_CURRENT_PAGE')

export const setIsConfirmationDisplayed = createAction<boolean>('SET_IS_CONFIRMATION_DISPLAYED')

export const setIsArticleOpenedExternally = createAction<boolean>(
  'SET_IS_ARTICLE_OPENED_EXTERNALLY',
)
