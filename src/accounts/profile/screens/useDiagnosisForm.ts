import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import type { EventProperties } from '@/core/analytics/actions'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { getConsentedProjects } from '../../user/selectors'
import { getCancerTypesRequest } from '../cancerTypes/requests'
import { getCancerTypesList } from '../cancerTypes/selectors'
import { diagnosisChange } from '../diagnosisChange'
import type { DiagnosisDetails } from '../diagnosisChange'
import { submitUserProfileRequest } from '../requests'
import {
  getCancerTypes,
  getProfileDateOfBirth,
  getUnreadCancerTypes,
  getUserGender,
} from '../selectors'

/** How often the user has come back to the screen. */
function useReturns() {
  const visits = useRef(0)
  const [returns, setReturns] = useState(0)
  useFocusEffect(useCallback(() => setReturns(visits.current++), []))
  return returns
}

/**
 * What the diagnosis form needs. Its screens stay mounted when they are left, and an old list would
 * replace the account's cancer types: `formKey` gives each visit a form of its own.
 */
export function useDiagnosisForm(propertiesOf: (details: DiagnosisDetails) => EventProperties) {
  const known = useSelector(getCancerTypes)
  const unread = useSelector(getUnreadCancerTypes)
  const dateOfBirth = useSelector(getProfileDateOfBirth)
  const gender = useSelector(getUserGender)
  const catalogue = useSelector(getCancerTypesList)
  const isInProgramme = useSelector(getConsentedProjects).length > 0
  const formKey = useReturns()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const [isSaving, beginSaving] = useUnderWay()

  useFocusEffect(
    useCallback(() => void dispatch(getCancerTypesRequest({ failsQuietly: true })), [dispatch]),
  )

  const onSubmit = (details: DiagnosisDetails) => {
    trackEvent('submittedUserProfileDiagnosisDetails', propertiesOf(details))
    const change = diagnosisChange(details, known, catalogue)
    dispatch(
      submitUserProfileRequest({
        ...change,
        cancerTypes: [...change.cancerTypes, ...unread],
        ...beginSaving(),
        nextScreen: StackNavigatorRoute.Schedule,
      }),
    )
  }
  const cancerTypes = known.map(({ cancerType }) => cancerType)
  const initialValues = { cancerTypes, dateOfBirth, gender }
  return { formKey, initialValues, catalogue, isInProgramme, isSaving, onSubmit }
}
