import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { getConsentedProjects } from '../../user/selectors'
import { getCancerTypesRequest } from '../cancerTypes/requests'
import { getCancerTypesList } from '../cancerTypes/selectors'
import { diagnosisChange } from '../diagnosisChange'
import type { DiagnosisDetails as Details } from '../diagnosisChange'
import { submitUserProfileRequest } from '../requests'
import { getCancerTypes, getProfileDateOfBirth, getUserGender } from '../selectors'
import { DiagnosisDetails } from './DiagnosisDetails'

export function DiagnosisDetailsContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ exitApp: true })
  const known = useSelector(getCancerTypes)
  const dateOfBirth = useSelector(getProfileDateOfBirth)
  const gender = useSelector(getUserGender)
  const catalogue = useSelector(getCancerTypesList)
  const isInProgramme = useSelector(getConsentedProjects).length > 0
  const dispatch = useDispatch()
  const [initialValues] = useState<Details>({
    cancerTypes: known.map(({ cancerType }) => cancerType),
    dateOfBirth,
    gender,
  })

  useEffect(() => {
    dispatch(getCancerTypesRequest())
  }, [dispatch])

  const save = (details: Details) => {
    dispatch(
      trackMixpanelEvent({
        eventName: 'submittedUserProfileDiagnosisDetails',
        properties: { 'Types of cancer': details.cancerTypes },
      }),
    )
    dispatch(
      submitUserProfileRequest({
        ...diagnosisChange(details, known),
        nextScreen: StackNavigatorRoute.Schedule,
      }),
    )
  }

  return (
    <DiagnosisDetails
      catalogue={catalogue}
      initialValues={initialValues}
      isInProgramme={isInProgramme}
      onReloadCatalogue={() => dispatch(getCancerTypesRequest())}
      onSubmit={save}
    />
  )
}
