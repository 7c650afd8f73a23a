import { formatShortDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import type { MedicationFormValues } from '../../../carePlan/types'
import { dayOfStop } from '../endOfTreatment'

type Props = ModalFrame & { medication: MedicationFormValues; onPress: () => void }

function questionAbout(medication: MedicationFormValues) {
  const stopped = dayOfStop(medication)
  if (!stopped) return { title: 'app.mycare.medicationScreen.modalText' } as const
  return {
    title: 'app.mycare.editMedicationModal.title',
    description: 'app.mycare.completedMedication.end',
    options: { name: medication.name ?? '', date: formatShortDate(stopped) },
  } as const
}

export const EditCyclesModal = ({ medication, onPress, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    {...questionAbout(medication)}
    titleTypography="descriptionSemiBold"
    confirmText="app.general.confirm"
    confirmTestID="saveNewEditsButton"
    onConfirm={onPress}
    cancelText="app.mycare.medicationScreen.closeText"
  />
)
