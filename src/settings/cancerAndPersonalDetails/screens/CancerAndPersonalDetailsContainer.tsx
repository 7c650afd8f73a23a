import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getCancerTypesRequest } from '@/accounts/profile/cancerTypes/requests'
import { getCancerTypesList } from '@/accounts/profile/cancerTypes/selectors'
import { getProfile } from '@/accounts/profile/selectors'
import { getUserProjectsRequest } from '@/accounts/user/requests'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useDropScreenBeneath } from '@/core/navigation/useDropScreenBeneath'
import { changeConfirmed } from '@/core/requests/recordChangeEffects'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { eventProperties, knownDetails } from '../details'
import type { Details } from '../details'
import { detailsChange } from '../detailsChange'
import { CancerAndPersonalDetails } from './CancerAndPersonalDetails'

export function CancerAndPersonalDetailsContainer() {
  useScreenTracking('SettingsPersonalDetails')
  useDropScreenBeneath(Route.SettingsPersonalDetailsSecurity)
  const catalogue = useSelector(getCancerTypesList)
  const known = knownDetails(useSelector(getProfile), catalogue)
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const [isSaving, beginSaving] = useUnderWay()

  // Another phone may have changed what this form would replace.
  useEffect(() => void dispatch(getUserProjectsRequest(IN_BACKGROUND)), [dispatch])
  useEffect(() => void dispatch(getCancerTypesRequest({ failsQuietly: true })), [dispatch])

  const save = (details: Details) => {
    trackEvent('submittedSettingsCancerHistory', eventProperties(details))
    dispatch(changeConfirmed({ ...detailsChange(known, details, catalogue), ...beginSaving() }))
  }
  return (
    <CancerAndPersonalDetails
      catalogue={catalogue}
      isSaving={isSaving}
      onClose={globalGoBack}
      onSubmit={save}
      known={known}
    />
  )
}
