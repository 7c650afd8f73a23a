import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { DiagnosisDetails } from './DiagnosisDetails'
import { useDiagnosisForm } from './useDiagnosisForm'

/** The diagnosis form for a patient who is in the app already. */
export function CompleteProfile() {
  useScreenTracking()
  useCustomHardwareBackButton()
  const { formKey, ...form } = useDiagnosisForm(({ cancerTypes, dateOfBirth, gender }) => ({
    'Types of cancer': cancerTypes,
    'Date of birth': dateOfBirth,
    Sex: gender,
  }))
  return (
    <DiagnosisDetails
      key={formKey}
      {...form}
      backgroundColor="background_white"
      titleTypography="description"
    />
  )
}
