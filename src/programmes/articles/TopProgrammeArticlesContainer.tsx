import { useSelector } from 'react-redux'

import { TopArticles } from '@/content/articles/top/TopArticles'
import { useArticlePresses } from '@/content/articles/useArticlePresses'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { I18n } from '@/i18n/I18n'
import { getTopCurrentProjectsArticles } from '../selectors'

export function TopProgrammeArticlesContainer({ name }: { name: string }) {
  const articles = useSelector(getTopCurrentProjectsArticles)
  const presses = useArticlePresses('openedArticleFromProjectPage')
  const trackEvent = useTrackEvent()

  const openList = () => {
    trackEvent('openedProjectLibraryFromProjectPage')
    globalNavigate(Route.ProgrammeArticles)
  }
  if (articles.length === 0) return null
  return (
    <TopArticles
      {...presses}
      label="app.programmes.single.articlesTitle"
      onSeeAllPress={openList}
      readMoreText={I18n.t('app.programmes.single.topArticles', { project: name })}
      topArticles={articles}
    />
  )
}
