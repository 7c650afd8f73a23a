import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { DiagnosisDetails } from './DiagnosisDetails'
import { useDiagnosisForm } from './useDiagnosisForm'

export function DiagnosisDetailsContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ exitApp: true })
  const { formKey, ...form } = useDiagnosisForm(({ cancerTypes }) => ({
    'Types of cancer': cancerTypes,
  }))
  return <DiagnosisDetails key={formKey} {...form} />
}
