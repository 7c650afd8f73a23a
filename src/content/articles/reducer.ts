import { createReducer } from '@reduxjs/toolkit'

import { requestEndedWithoutAnswer } from '@/core/requests/actions'
import { logUserOut } from '@/core/signIn/actions'
import {
  incrementCurrentPage,
  resetCurrentArticle,
  resetCurrentPage,
  resetSelectedTags,
  setIsArticleOpenedExternally,
  setIsConfirmationDisplayed,
  setIsSearchViewVisible,
  setSearchArticlesQuery,
  setSelectedArticle,
  setSelectedTags,
} from './actions'
import { addedArticleMessage, markFavourite, removedArticleMessage } from './favourites'
import { asksForWantedList, continuesList, isSameList } from './paging'
import {
  getArticlesRequest,
  getMissedArticlesRequest,
  getSingleArticleRequest,
  setFavouriteArticleRequest,
} from './requests'
import { withTagPressed } from './tagFilter'
import type { ArticleId, ArticlesState, PageQuery } from './types'

const emptyList = { articleList: [], listQuery: null, currentPage: 1, isLastPage: false }

const initialState: ArticlesState = {
  ...emptyList,
  wantedQuery: null,
  totalCount: 0,
  selectedTags: {},
  searchQuery: '',
  isSearchViewVisible: false,
  selectedArticleId: null,
  currentArticle: {},
  isConfirmationDisplayed: false,
  confirmationMessage: addedArticleMessage,
  isArticleOpenedExternally: false,
}

function takeCountBack(state: ArticlesState, missed: PageQuery) {
  if (!continuesList(state, missed)) return
  state.currentPage = missed.page - 1
  state.isLastPage = false
}

export const articlesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getArticlesRequest, (state, { payload }) => {
      if (asksForWantedList(state, payload)) state.wantedQuery = payload
    })
    .addCase(getArticlesRequest.succeeded, (state, { payload, response }) => {
      if (asksForWantedList(state, payload) && isSameList(payload, state.wantedQuery)) {
        const { page, ...listQuery } = payload
        state.listQuery = listQuery
        state.currentPage = page
        state.articleList = response.data
      } else if (continuesList(state, payload)) state.articleList.push(...response.data)
      else return
      state.isLastPage = response.data.length === 0
      state.totalCount = Number(response.headers['x-total-count']) || 0
    })
    .addCase(getArticlesRequest.failed, (state, { payload }) => takeCountBack(state, payload))
    .addCase(requestEndedWithoutAnswer, (state, { payload: request }) => {
      if (getArticlesRequest.match(request)) takeCountBack(state, request.payload)
    })
    .addCase(
      getMissedArticlesRequest.succeeded,
      ({ listQuery, currentPage, articleList }, { payload, response }) => {
        if (payload.page >= currentPage || !isSameList(payload, listQuery)) return
        const place = articleList.findIndex(({ articleId }) => articleId === payload.before)
        articleList.splice(place < 0 ? articleList.length : place, 0, ...response.data)
      },
    )
    .addCase(resetCurrentPage, (state) => ({ ...state, ...emptyList }))
    .addCase(incrementCurrentPage, (state) => {
      state.currentPage += 1
    })
    .addCase(setSelectedTags, (state, { payload }) => {
      state.selectedTags = withTagPressed(state.selectedTags, payload.tag)
    })
    .addCase(resetSelectedTags, (state) => ({
      ...state,
      ...emptyList,
      selectedTags: {},
      searchQuery: '',
      isSearchViewVisible: false,
    }))
    .addCase(setSearchArticlesQuery, (state, { payload: { searchQuery, searchBy } }) => {
      state.searchQuery = searchQuery
      // Whoever has chosen an author is done searching, and wants that author's list.
      if (searchBy) state.isSearchViewVisible = false
    })
    .addCase(setIsSearchViewVisible, (state, { payload }) => {
      state.isSearchViewVisible = payload
    })
    .addCase(setSelectedArticle, (state, { payload }) => {
      state.selectedArticleId = payload.articleId
    })
    .addCase(getSingleArticleRequest.succeeded, (state, { response }) => {
      state.currentArticle = response.data
    })
    .addCase(getSingleArticleRequest.failed, (state, { response }) => {
      const gone = response?.data as { articleId?: ArticleId } | undefined
      state.articleList = state.articleList.filter(({ articleId }) => articleId !== gone?.articleId)
    })
    .addCase(resetCurrentArticle, (state) => {
      state.currentArticle = {}
      state.selectedArticleId = null
    })
    .addCase(setFavouriteArticleRequest.succeeded, (state, { payload }) => {
      state.confirmationMessage = payload.isFavourite ? addedArticleMessage : removedArticleMessage
      markFavourite([...state.articleList, state.currentArticle], payload)
    })
    .addCase(setIsConfirmationDisplayed, (state, { payload }) => {
      state.isConfirmationDisplayed = payload
    })
    .addCase(setIsArticleOpenedExternally, (state, { payload }) => {
      state.isArticleOpenedExternally = payload
    })
    .addCase(logUserOut, () => initialState),
)
