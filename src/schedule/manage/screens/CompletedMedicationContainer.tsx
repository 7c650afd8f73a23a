/*
 * Joins the finished medication from the store to its screen and guards deletion with a question.
 * Pressing delete opens the modal, and the request goes out from the modal's confirmation.
 */
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { useModal } from '@/ui/modal/useModal'
import { deleteMedicationRequest } from '../../carePlan/requests'
import { getMedicationData } from '../../carePlan/selectors'
import { DeleteMedicationModal } from '../../medicationSetup/form/modals/DeleteMedicationModal'
import { CompletedMedication } from './CompletedMedication'

export function CompletedMedicationContainer({ navigation }: ScreenProps<'CompletedMedication'>) {
  useScreenTracking()
  const dispatch = useDispatch()
  const medication = useSelector(getMedicationData)
  const question = useModal()

  // Passed to closeThen, so it runs as part of closing the question.
  const deleteMedication = () => {
    const { medicationId } = medication
    // The form values may lack an id; in that case the question closes and no request is sent.
    if (medicationId) dispatch(deleteMedicationRequest({ medicationId }))
  }

  return (
    <>
      <CompletedMedication
        medication={medication}
        onBackPress={() => navigation.goBack()}
        onDeletePress={question.open}
      />
      <DeleteMedicationModal
        {...question.frame}
        medicationName={medication.name ?? ''}
        onDeleteMedication={() => question.closeThen(deleteMedication)}
      />
    </>
  )
}
