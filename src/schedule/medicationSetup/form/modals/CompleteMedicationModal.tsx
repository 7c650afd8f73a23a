import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

const texts = 'app.mycare.completeMedicationModal'

type Props = ModalFrame & { medicationName: string; onCompleteMedication: () => void }

export const CompleteMedicationModal = ({
  medicationName,
  onCompleteMedication,
  ...frame
}: Props) => (
  <ConfirmModal
    {...frame}
    title={`${texts}.title`}
    titleTypography="h1"
    description={`${texts}.description`}
    options={{ name: medicationName }}
    confirmText={`${texts}.complete`}
    onConfirm={onCompleteMedication}
  />
)
