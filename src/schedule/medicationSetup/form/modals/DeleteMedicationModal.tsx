import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

const texts = 'app.mycare.deleteMedicationModal'

type Props = ModalFrame & { medicationName: string; onDeleteMedication: () => void }

export const DeleteMedicationModal = ({ medicationName, onDeleteMedication, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    isWarning
    title={`${texts}.title`}
    titleTypography="h1"
    description={`${texts}.description_html`}
    options={{ name: medicationName }}
    confirmText={`${texts}.delete`}
    onConfirm={onDeleteMedication}
    cancelText={`${texts}.cancel`}
  />
)
