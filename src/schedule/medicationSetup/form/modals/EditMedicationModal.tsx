import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

type Props = ModalFrame & {
  medicationName: string

  onPress: () => void
  logged?: boolean
  loggedToday?: boolean
}

export const EditMedicationModal = ({
  medicationName,
  logged,
  loggedToday,
  onPress,
  ...frame
}: Props) => (
  <ConfirmModal
    {...frame}
    title="app.mycare.editMedicationModal.title"
    titleTypography="descriptionSemiBold"
    description={
      logged && !loggedToday
        ? 'app.mycare.editMedicationModal.pastDosesUnaffected'
        : 'app.mycare.editMedicationModal.allDosesAffected'
    }
    options={{ name: medicationName }}
    confirmText="app.mycare.editMedicationModal.edit"
    confirmTestID="saveNewEditsButton"
    onConfirm={onPress}
    cancelText="app.mycare.editMedicationModal.cancel"
  />
)
