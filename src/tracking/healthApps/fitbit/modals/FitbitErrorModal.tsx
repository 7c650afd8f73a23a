import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'

const openSettings = () =>
  globalNavigateIn(StackNavigatorRoute.Settings, Route.SettingsConnectedDevices)

export function FitbitErrorModal() {
  const { frame, closeThen } = useQueuedModal('FITBIT_ERROR_MODAL')

  return (
    <ConfirmModal
      {...frame}
      confirmText="app.fitbit.modal.disconnectedError.goToSettings"
      description="app.fitbit.modal.disconnectedError.description"
      onConfirm={() => closeThen(openSettings)}
      title="app.fitbit.modal.disconnectedError.title"
    />
  )
}
