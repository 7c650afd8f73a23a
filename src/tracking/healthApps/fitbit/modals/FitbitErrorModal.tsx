import { useDispatch } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'

export function FitbitErrorModal() {
  const dispatch = useDispatch()
  const close = () => dispatch(closeModal('FITBIT_ERROR_MODAL'))
  const goToSettings = () => {
    close()
    globalNavigateIn(StackNavigatorRoute.Settings, Route.SettingsConnectedDevices)
  }

  return (
    <ConfirmModal
      confirmText="app.fitbit.modal.disconnectedError.goToSettings"
      description="app.fitbit.modal.disconnectedError.description"
      isModalVisible
      onCancel={close}
      onConfirm={goToSettings}
      title="app.fitbit.modal.disconnectedError.title"
    />
  )
}
