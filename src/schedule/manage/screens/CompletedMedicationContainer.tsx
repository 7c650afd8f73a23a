import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { deleteMedicationRequest } from '../../carePlan/requests'
import { getMedicationData } from '../../carePlan/selectors'
import { DeleteMedicationModal } from '../../medicationSetup/form/modals/DeleteMedicationModal'
import { CompletedMedication } from './CompletedMedication'

export function CompletedMedicationContainer({ navigation }: ScreenProps<'CompletedMedication'>) {
  useScreenTracking()
  const dispatch = useDispatch()
  const medication = useSelector(getMedicationData)
  const [isDeleteModalVisible, setIsDeleteModalVisible] = useState(false)

  const deleteMedication = () => {
    const { medicationId } = medication
    setIsDeleteModalVisible(false)
    if (medicationId) dispatch(deleteMedicationRequest({ medicationId }))
  }

  return (
    <>
      <CompletedMedication
        medication={medication}
        onBackPress={() => navigation.goBack()}
        onDeletePress={() => setIsDeleteModalVisible(true)}
      />
      <DeleteMedicationModal
        isModalVisible={isDeleteModalVisible}
        medicationName={medication.name ?? ''}
        onDeleteMedication={deleteMedication}
        setIsModalVisible={setIsDeleteModalVisible}
      />
    </>
  )
}
