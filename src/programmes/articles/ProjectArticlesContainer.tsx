import { useSelector } from 'react-redux'

import { useArticlePresses } from '@/content/articles/useArticlePresses'
import { getCurrentProjectId, getCurrentProjectsArticles } from '../selectors'
import { ProjectArticles } from './ProjectArticles'

export function ProjectArticlesContainer() {
  const projectId = useSelector(getCurrentProjectId) ?? undefined
  return (
    <ProjectArticles
      {...useArticlePresses('openedProjectArticle', projectId)}
      articles={useSelector(getCurrentProjectsArticles)}
    />
  )
}
