import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { openTab } from '@/core/navigation/openTab'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { resetSelectedTags } from '../actions'
import { getTopArticlesRequest } from '../requests'
import { getTopArticles } from '../selectors'
import { useArticlePresses } from '../useArticlePresses'
import { TopArticles } from './TopArticles'

const ABOUT_THE_LIBRARY =
  'We’ve partnered up with a number of charities to create a library full of information that can help you through treatment.'

export function TopArticlesContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  useEffect(() => void dispatch(getTopArticlesRequest(IN_BACKGROUND)), [dispatch])

  const openLibrary = () => {
    dispatch(resetSelectedTags())
    trackEvent('openArticlesLibraryFromDashboard')
    openTab(StackNavigatorRoute.Articles)
  }

  return (
    <TopArticles
      {...useArticlePresses('openSpecificArticlesFromDashboard')}
      onSeeAllPress={openLibrary}
      readMoreText={ABOUT_THE_LIBRARY}
      topArticles={useSelector(getTopArticles)}
    />
  )
}
