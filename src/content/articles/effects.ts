import { delay } from 'redux-saga/effects'

import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import {
  incrementCurrentPage,
  resetSelectedTags,
  setIsConfirmationDisplayed,
  setSearchArticlesQuery,
  setSelectedTags,
} from './actions'
import { pagesMovedInto } from './paging'
import {
  getArticlesRequest,
  getMissedArticlesRequest,
  getSingleArticleRequest,
  setFavouriteArticleRequest,
} from './requests'
import {
  getCurrentPage,
  getListQuery,
  getSearchQuery,
  getSelectedTags,
  getTotalCount,
} from './selectors'
import { getUrlParameters } from './tagFilter'

const TYPING_PAUSE = 1000
const CONFIRMATION_TIME = 1000

export function* loadFirstPage(): Steps {
  const tags = getUrlParameters(yield* select(getSelectedTags))
  yield* put(getArticlesRequest({ tags, page: 1, searchQuery: yield* select(getSearchQuery) }))
}

function* loadNextPage(): Steps {
  const query = yield* select(getListQuery)
  if (!query) return
  const page = yield* select(getCurrentPage)
  const totalBefore = yield* select(getTotalCount)
  const articles = yield* sendAndWait(getArticlesRequest({ ...query, page }))
  if (!articles || (yield* select(getListQuery)) !== query) return

  const before = articles.at(0)?.articleId
  for (const earlier of pagesMovedInto(page, totalBefore - (yield* select(getTotalCount)))) {
    yield* put(getMissedArticlesRequest({ ...query, page: earlier, before }))
  }
}

function* search({ payload }: ActionOf<typeof setSearchArticlesQuery>): Steps {
  const tags = getUrlParameters(yield* select(getSelectedTags))
  if (payload.searchQuery !== '') yield delay(TYPING_PAUSE)
  yield* put(getArticlesRequest({ ...payload, tags, page: 1 }))
}

function* confirmFavourite({
  payload: { articleId, isFavourite },
}: ActionOf<typeof setFavouriteArticleRequest.succeeded>): Steps {
  yield* put(setIsConfirmationDisplayed(true))
  yield delay(CONFIRMATION_TIME)
  yield* put(setIsConfirmationDisplayed(false))
  yield* trackEvent(
    isFavourite ? 'articleFavouritedSuccessfully' : 'articleUnfavouritedSuccessfully',
    { 'Article ID': articleId },
  )
}

/** A link may bring it while a medication is being added. */
function* showArticle(): Steps {
  yield* put(conditionallyLeaveConfigureMedicationFlow(() => globalNavigate(Route.SingleArticle)))
}

export function* articlesSaga(): Steps {
  yield* onEvery([setSelectedTags, resetSelectedTags], loadFirstPage)
  yield* onEvery(incrementCurrentPage, loadNextPage)
  yield* onEvery(setSearchArticlesQuery, search)
  yield* onEvery(setFavouriteArticleRequest.succeeded, confirmFavourite)
  yield* onEvery(getSingleArticleRequest.succeeded, showArticle)
}
