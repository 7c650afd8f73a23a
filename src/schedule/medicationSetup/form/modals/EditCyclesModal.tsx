import { formatShortDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import type { MedicationFormValues } from '../../../carePlan/types'
import { dayOfStop } from '../endOfTreatment'

type Props = ModalFrame & {
  medication: MedicationFormValues
  pausedUntil?: string
  onPress: () => void
}

function questionAbout(medication: MedicationFormValues, pausedUntil?: string) {
  const stopped = dayOfStop(medication)
  const date = stopped ?? pausedUntil
  if (!date) return { title: 'app.mycare.medicationScreen.modalText' } as const
  return {
    title: 'app.mycare.editMedicationModal.title',
    description: stopped
      ? 'app.mycare.completedMedication.end'
      : 'app.mycare.editMedicationModal.noDosesBefore',
    options: { name: medication.name ?? '', date: formatShortDate(date) },
  } as const
}

export const EditCyclesModal = ({ medication, pausedUntil, onPress, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    {...questionAbout(medication, pausedUntil)}
    titleTypography="descriptionSemiBold"
    confirmText="app.general.confirm"
    confirmTestID="saveNewEditsButton"
    onConfirm={onPress}
    cancelText="app.mycare.medicationScreen.closeText"
  />
)
