import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { deleteLogRequest } from '../../../log/requests'
import { getActivities, getIsPrevDate, getSelectedLogDate } from '../../../log/selectors'
import type { LogEntry } from '../../../log/types'
import { useMaxStepsData } from '../../../steps/useMaxStepsData'
import { useStepsRefresh } from '../useStepsRefresh'
import { LogSteps } from './LogSteps'

export function LogStepsContainer() {
  useScreenTracking('LogSteps')
  useStepsRefresh()
  const dispatch = useDispatch()
  // It is kept apart from the question, which still names it while it fades out.
  const [logToDelete, setLogToDelete] = useState<LogEntry>()
  const [isAsking, setIsAsking] = useState(false)

  const askToDelete = (log: LogEntry) => {
    setLogToDelete(log)
    setIsAsking(true)
  }
  const deleteLog = () => {
    if (logToDelete) dispatch(deleteLogRequest({ logId: logToDelete.logId }))
    setIsAsking(false)
  }

  return (
    <>
      <LogSteps
        activities={useSelector(getActivities)}
        day={useSelector(getSelectedLogDate)}
        isPrevDate={useSelector(getIsPrevDate)}
        onAdd={() => globalNavigate(Route.SelectActivity)}
        onBack={() => globalNavigate(Route.Track)}
        onDelete={askToDelete}
        stepsCard={{
          ...useMaxStepsData(),
          phoneAccess: useSelector(getNativeHealthKitPermissionState),
          onPress: () => globalNavigate(Route.SettingsConnectedDevices),
        }}
      />
      <ConfirmModal
        cancelText="app.logs.activitiesLogsList.keepLog"
        confirmText="app.logs.activitiesLogsList.deleteButton"
        description="app.logs.activitiesLogsList.deleteDescription_html"
        isModalVisible={isAsking}
        onCancel={() => setIsAsking(false)}
        onConfirm={deleteLog}
        options={{ log: logToDelete?.logTypeName }}
        title="app.logs.activitiesLogsList.deleteTitle"
      />
    </>
  )
}
