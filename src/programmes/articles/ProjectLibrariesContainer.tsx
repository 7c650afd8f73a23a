import { useDispatch, useSelector } from 'react-redux'

import { getConsentedProjects } from '@/accounts/user/selectors'
import { ProjectsHorizontalList } from '@/content/articles/library/components/ProjectsHorizontalList'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute as Stack } from '@/core/navigation/routes'
import { setCurrentProject } from '../actions'
import { articlesOf, getUserProjectsArticles } from '../selectors'

/** The programmes' row of the Articles tab. */
export function ProjectLibrariesContainer() {
  const consented = useSelector(getConsentedProjects)
  const entries = useSelector(getUserProjectsArticles)
  const dispatch = useDispatch()

  const open = (projectId: string) => {
    dispatch(setCurrentProject(projectId))
    globalNavigateIn(Stack.Articles, Stack.Programme)
  }
  const projects = consented.filter(({ projectId }) => articlesOf(entries, projectId).length > 0)
  if (projects.length === 0) return null
  return (
    <ProjectsHorizontalList
      isOnlyProject={consented.length === 1}
      onProjectPress={open}
      projects={projects}
    />
  )
}
