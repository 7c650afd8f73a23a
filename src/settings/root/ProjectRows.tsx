import { useDispatch, useSelector } from 'react-redux'

import { getProjectsConsents } from '@/accounts/user/selectors'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { setCurrentProject } from '@/programmes/actions'
import { USER_PROJECT_STATUS } from '@/programmes/types'
import { SettingItem } from './SettingItem'

/** A row for each project that the user has not turned down, also for those that are over. */
export function ProjectRows() {
  const projects = useSelector(getProjectsConsents)
  const dispatch = useDispatch()

  const open = (projectId: string) => {
    dispatch(setCurrentProject(projectId))
    globalNavigateIn(StackNavigatorRoute.Settings, Route.Programme)
  }
  return projects
    .filter(({ status }) => status !== USER_PROJECT_STATUS.CONSENT_DECLINED)
    .map(({ projectId, name = '' }) => (
      <SettingItem key={projectId} isVerbatim onPress={() => open(projectId)} text={name} />
    ))
}
