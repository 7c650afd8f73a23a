import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getConsentedProjects } from '@/accounts/user/selectors'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'
import { setCurrentProject } from '../actions'
import { ProjectCard } from './ProjectCard'

/** The programmes that the user has joined. */
export function ProjectsCards() {
  const projects = useSelector(getConsentedProjects)
  const dispatch = useDispatch()

  const open = (projectId: string) => {
    dispatch(setCurrentProject(projectId))
    globalNavigateIn(StackNavigatorRoute.Programme, Route.Programme)
  }

  if (projects.length === 0) return null
  return (
    <View style={styles.band}>
      {projects.map((project) => (
        <ProjectCard
          key={project.projectId}
          onPress={() => open(project.projectId)}
          project={project}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    gap: 13,
    paddingVertical: vrem(24),
    paddingHorizontal: sideDashboardPadding,
    backgroundColor: appColors.background_plum_1,
  },
})
