import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { getLoggedFeeling, getShownLogDate } from '../../log/selectors'
import { useLogDeletion } from '../../log/useLogDeletion'
import { LogFeeling } from './LogFeeling'

export function LogFeelingContainer() {
  useScreenTracking('Feeling')
  const { askToDelete, question } = useLogDeletion(
    'app.logs.logFeeling',
    'app.logs.logFeeling.deleteDescription',
  )

  return (
    <>
      <LogFeeling
        day={useSelector(getShownLogDate)}
        feelings={useSelector(getLoggedFeeling)}
        onDelete={askToDelete}
        onLog={() => globalNavigate(Route.FeelingSeverity)}
      />
      <ConfirmModal {...question} />
    </>
  )
}
