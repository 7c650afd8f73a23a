import { formatFullDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import type { LastDay } from '../lastDay'

const texts = 'app.mycare.completeMedicationModal'

type Props = ModalFrame & {
  medicationName: string
  lastDay: LastDay
  onCompleteMedication: () => void
}

export const CompleteMedicationModal = ({
  medicationName,
  lastDay: { shown, time },
  onCompleteMedication,
  ...frame
}: Props) => (
  <ConfirmModal
    {...frame}
    isWarning
    title={`${texts}.title`}
    titleTypography="h1"
    description={time ? `${texts}.descriptionUntil` : `${texts}.description`}
    options={{ name: medicationName, date: formatFullDate(shown), time }}
    confirmText={`${texts}.complete`}
    onConfirm={onCompleteMedication}
  />
)
