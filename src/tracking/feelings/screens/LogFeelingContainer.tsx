import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { deleteLogRequest } from '../../log/requests'
import { getLoggedFeeling, getSelectedLogDate } from '../../log/selectors'
import type { LogEntry } from '../../log/types'
import { LogFeeling } from './LogFeeling'

export function LogFeelingContainer() {
  useScreenTracking('Feeling')
  const dispatch = useDispatch()
  const [logToDelete, setLogToDelete] = useState<LogEntry>()

  const closeQuestion = () => setLogToDelete(undefined)
  const deleteLog = () => {
    if (logToDelete) dispatch(deleteLogRequest({ logId: logToDelete.logId }))
    closeQuestion()
  }

  return (
    <>
      <LogFeeling
        day={useSelector(getSelectedLogDate)}
        feelings={useSelector(getLoggedFeeling)}
        onBack={() => globalNavigate(Route.Track)}
        onDelete={setLogToDelete}
        onLog={() => globalNavigate(Route.FeelingSeverity)}
      />
      <ConfirmModal
        cancelText="app.logs.logFeeling.keepLog"
        confirmText="app.logs.logFeeling.deleteButton"
        description="app.logs.logFeeling.deleteDescription"
        isModalVisible={!!logToDelete}
        onCancel={closeQuestion}
        onConfirm={deleteLog}
        title="app.logs.logFeeling.deleteTitle"
      />
    </>
  )
}
