import { useSelector } from 'react-redux'

import { navigateToStore } from '@/platform/appStore'
import { device } from '@/platform/device'
import { useScreenTracking } from '../../analytics/useScreenTracking'
import { getVersionReleaseNotes } from '../selectors'
import { ForceUpdate } from './ForceUpdate'

export function ForceUpdateContainer() {
  useScreenTracking()
  return (
    <ForceUpdate
      releaseNotes={useSelector(getVersionReleaseNotes)}
      installedVersion={device.appVersion}
      onUpdate={navigateToStore}
    />
  )
}
