import { ReadingWarning } from '../../components/ReadingWarning'
import { getBloodPressureType } from '../bloodPressureType'

export const DangerousBloodPressureModal = () => (
  <ReadingWarning
    form="logBloodPressure"
    isLow={({ diastolic = '', systolic = '' }) =>
      getBloodPressureType(diastolic, systolic) === 'low'
    }
    modal="DANGEROUS_BLOOD_PRESSURE_MODAL"
  />
)
