import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { setSelectedArticle } from './actions'
import { getSingleArticleRequest, setFavouriteArticleRequest } from './requests'
import type { ArticleId, FavouriteWish } from './types'

export type ArticlePresses = {
  onItemPress: (articleId: ArticleId) => void
  setFavouriteArticle: (wish: FavouriteWish) => void
}

/** What the cards of a list do. They stay the same functions, so that no card is drawn anew. */
export function useArticlePresses(openingEvent: string, projectId?: string): ArticlePresses {
  const dispatch = useDispatch()
  return useMemo(
    () => ({
      onItemPress(articleId) {
        dispatch(setSelectedArticle({ articleId }))
        dispatch(getSingleArticleRequest({ articleId }))
        const properties = { 'Article ID': articleId }
        dispatch(trackMixpanelEvent({ eventName: openingEvent, properties }))
      },
      setFavouriteArticle: (wish) => dispatch(setFavouriteArticleRequest({ ...wish, projectId })),
    }),
    [dispatch, openingEvent, projectId],
  )
}
