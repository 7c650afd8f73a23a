import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { FitBitContainer } from '../fitbit/components/FitBitContainer'
import { NativeHealthKitContainer } from '../phoneStore/components/NativeHealthKitContainer'

export function ConnectDevicesAppsContainer() {
  useScreenTracking('ConnectDevicesApps')
  return (
    <SettingsPage isEdgeToEdge>
      <NativeHealthKitContainer />
      <FitBitContainer />
    </SettingsPage>
  )
}
