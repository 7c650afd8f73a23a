import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { getActivities, getIsPrevDate, getShownLogDate } from '../../../log/selectors'
import { useLogDeletion } from '../../../log/useLogDeletion'
import { useMaxStepsData } from '../../../steps/useMaxStepsData'
import { useStepsRefresh } from '../useStepsRefresh'
import { LogSteps } from './LogSteps'

export function LogStepsContainer() {
  useScreenTracking('LogSteps')
  useStepsRefresh()
  const { askToDelete, question } = useLogDeletion(
    'app.logs.activitiesLogsList',
    'app.logs.activitiesLogsList.deleteDescription_html',
  )

  return (
    <>
      <LogSteps
        activities={useSelector(getActivities)}
        day={useSelector(getShownLogDate)}
        isPrevDate={useSelector(getIsPrevDate)}
        onAdd={() => globalNavigate(Route.SelectActivity)}
        onDelete={askToDelete}
        stepsCard={{
          ...useMaxStepsData(),
          phoneAccess: useSelector(getNativeHealthKitPermissionState),
          onPress: () => globalNavigate(Route.SettingsConnectedDevices),
        }}
      />
      <ConfirmModal {...question} />
    </>
  )
}
