import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { setSearchArticlesQuery } from '../actions'
import { setFavouriteArticleRequest } from '../requests'
import { getCurrentArticle } from '../selectors'
import { useDisplayFavoriteToast } from '../useDisplayFavoriteToast'
import { SingleArticle } from './SingleArticle'
import { useArticleLink } from './useArticleLink'

export function SingleArticleContainer({ navigation }: ScreenProps<'SingleArticle'>) {
  const dispatch = useDispatch()
  const { articleId = '', ...article } = useSelector(getCurrentArticle)
  useScreenTracking('SingleArticle', { 'Article ID': articleId })
  useDisplayFavoriteToast()

  const listArticlesBy = (author: string) => {
    dispatch(setSearchArticlesQuery({ searchQuery: author, searchBy: 'author' }))
    navigation.popToTop()
    globalNavigateIn(StackNavigatorRoute.Articles, Route.Articles)
  }

  return (
    <SingleArticle
      // A link can bring another article while this one is open, and that starts at its top.
      key={articleId}
      article={{ articleId, ...article }}
      onAuthorPress={listArticlesBy}
      onLinkPress={useArticleLink(articleId)}
      setFavouriteArticle={(wish) => dispatch(setFavouriteArticleRequest(wish))}
    />
  )
}
