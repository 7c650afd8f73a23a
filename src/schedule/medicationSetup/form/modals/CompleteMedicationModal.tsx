import type { CalendarDate } from '@/core/time/dates'
import { formatFullDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

const texts = 'app.mycare.completeMedicationModal'

type Props = ModalFrame & {
  medicationName: string
  lastDay: CalendarDate
  onCompleteMedication: () => void
}

export const CompleteMedicationModal = ({
  medicationName,
  lastDay,
  onCompleteMedication,
  ...frame
}: Props) => (
  <ConfirmModal
    {...frame}
    title={`${texts}.title`}
    titleTypography="h1"
    description={`${texts}.description`}
    options={{ name: medicationName, date: formatFullDate(lastDay) }}
    confirmText={`${texts}.complete`}
    onConfirm={onCompleteMedication}
  />
)
