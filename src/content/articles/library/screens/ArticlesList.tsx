import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { getSelectedTerritory } from '@/i18n/selectors'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { incrementCurrentPage, resetCurrentPage, setSelectedTags } from '../../actions'
import { getArticlesRequest } from '../../requests'
import {
  getArticleList,
  getHasFurtherPage,
  getIsLastPage,
  getIsListAsWanted,
  getIsRecentArticlesSelected,
  getListQuery,
  getSelectedTags,
} from '../../selectors'
import { getUrlParameters } from '../../tagFilter'
import type { ArticleTag } from '../../types'
import { useArticlePresses } from '../../useArticlePresses'
import { useDisplayFavoriteToast } from '../../useDisplayFavoriteToast'
import { useSearchView } from '../useSearchView'
import { ArticlesListContent } from './ArticlesListContent'

export function ArticlesList() {
  useScreenTracking()
  useDisplayFavoriteToast()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const selectedTags = useSelector(getSelectedTags)
  const hasFurtherPage = useSelector(getHasFurtherPage)
  const isListAsWanted = useSelector(getIsListAsWanted)
  // A further page that fails is asked for again by scrolling, and needs no notice.
  const isListMissing = useHasFailed(getArticlesRequest) && !isListAsWanted

  const search = useSearchView()
  const isRetrying = useRetryOnReturn(isListMissing, search.onSearchAgain)

  const loadAfresh = useLatestCallback(() => {
    dispatch(resetCurrentPage())
    dispatch(getArticlesRequest({ tags: getUrlParameters(selectedTags), page: 1, searchQuery: '' }))
  })
  useEffect(() => loadAfresh(), [loadAfresh])

  const onTagPress = useLatestCallback((tag: ArticleTag) => {
    dispatch(resetCurrentPage())
    dispatch(setSelectedTags({ tag }))
    trackEvent('selectedArticlesTag', { 'Selected Tag': tag.title })
  })
  const askForNextPage = () => dispatch(incrementCurrentPage())

  return (
    <ArticlesListContent
      answeredQuery={useSelector(getListQuery)?.searchQuery}
      articleList={useSelector(getArticleList)}
      articlesUnavailable={useSelector(getSelectedTerritory) !== 'UK_IRE'}
      incrementCurrentPage={() => hasFurtherPage && askForNextPage()}
      isLastPage={useSelector(getIsLastPage)}
      isListMissing={isListMissing}
      isRetrying={isRetrying}
      onTagPress={onTagPress}
      presses={useArticlePresses('clickedOnArticle')}
      search={search}
      searchNextPage={askForNextPage}
      selectedTags={selectedTags}
      shouldShowRecentArticles={useSelector(getIsRecentArticlesSelected)}
    />
  )
}
