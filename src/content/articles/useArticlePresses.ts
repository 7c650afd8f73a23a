import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setSelectedArticle } from './actions'
import { getSingleArticleRequest, setFavouriteArticleRequest } from './requests'
import type { ArticleId, FavouriteWish } from './types'

export type ArticlePresses = {
  onItemPress: (articleId: ArticleId) => void
  setFavouriteArticle: (wish: FavouriteWish) => void
}

/** What the cards of a list do. They stay the same functions, so that no card is drawn anew. */
export function useArticlePresses(openingEvent: string): ArticlePresses {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  return useMemo(
    () => ({
      onItemPress(articleId) {
        dispatch(setSelectedArticle({ articleId }))
        dispatch(getSingleArticleRequest({ articleId }))
        trackEvent(openingEvent, { 'Article ID': articleId })
      },
      setFavouriteArticle: (wish) => dispatch(setFavouriteArticleRequest(wish)),
    }),
    [dispatch, trackEvent, openingEvent],
  )
}
