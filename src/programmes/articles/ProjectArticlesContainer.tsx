import { useSelector } from 'react-redux'

import { useArticlePresses } from '@/content/articles/useArticlePresses'
import { getCurrentProjectsArticles } from '../selectors'
import { ProjectArticles } from './ProjectArticles'

export function ProjectArticlesContainer() {
  return (
    <ProjectArticles
      {...useArticlePresses('openedProjectArticle')}
      articles={useSelector(getCurrentProjectsArticles)}
    />
  )
}
