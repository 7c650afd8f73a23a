import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getCancerTypesRequest } from '@/accounts/profile/cancerTypes/requests'
import { getCancerTypesList } from '@/accounts/profile/cancerTypes/selectors'
import { submitUserProfileRequest } from '@/accounts/profile/requests'
import {
  getCancerTypes,
  getProfileDateOfBirth,
  getUnreadCancerTypes,
  getUserEthnicity,
  getUserGender,
} from '@/accounts/profile/selectors'
import { withCatalogueIds } from '@/accounts/profile/withCatalogueIds'
import { getUserProjectsRequest } from '@/accounts/user/requests'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalGoBack } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { detailsOf, eventProperties, profileChange } from '../details'
import type { Details } from '../details'
import { CancerAndPersonalDetails } from './CancerAndPersonalDetails'

export function CancerAndPersonalDetailsContainer() {
  useScreenTracking('SettingsPersonalDetails')
  const history = useSelector(getCancerTypes)
  const unread = useSelector(getUnreadCancerTypes)
  const dateOfBirth = useSelector(getProfileDateOfBirth)
  const gender = useSelector(getUserGender)
  const ethnicity = useSelector(getUserEthnicity) ?? ''
  const catalogue = useSelector(getCancerTypesList)
  const known = detailsOf(history, { dateOfBirth, gender, ethnicity })
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const [isSaving, beginSaving] = useUnderWay()

  // Another phone may have changed what this form would replace.
  useEffect(() => void dispatch(getUserProjectsRequest()), [dispatch])
  const loadCatalogue = useCallback(() => void dispatch(getCancerTypesRequest()), [dispatch])
  useEffect(loadCatalogue, [loadCatalogue])

  const save = (details: Details) => {
    trackEvent('submittedSettingsCancerHistory', eventProperties(details))
    const { cancerTypes, ...change } = profileChange(details, known)
    dispatch(
      submitUserProfileRequest({
        ...change,
        ...(cancerTypes && {
          cancerTypes: [...withCatalogueIds(cancerTypes, catalogue), ...unread],
        }),
        ...beginSaving(),
        nextScreen: Route.SettingsRoot,
        isProfileCompleted: true,
      }),
    )
  }
  return (
    <CancerAndPersonalDetails
      catalogue={catalogue}
      fetchNewest={(onEnd) => dispatch(getUserProjectsRequest({ isWaitedFor: true, onEnd }))}
      isSaving={isSaving}
      onClose={globalGoBack}
      onReloadCatalogue={loadCatalogue}
      onSubmit={save}
      known={known}
    />
  )
}
