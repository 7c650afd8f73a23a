import { formatShortDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

type Props = ModalFrame & {
  medicationName: string

  onPress: () => void
  logged?: boolean
  loggedToday?: boolean
  pausedUntil?: string
}

function outcomeOf({ logged, loggedToday, pausedUntil }: Partial<Props>) {
  if (pausedUntil) return 'app.mycare.editMedicationModal.noDosesBefore'
  return logged && !loggedToday
    ? 'app.mycare.editMedicationModal.pastDosesUnaffected'
    : 'app.mycare.editMedicationModal.allDosesAffected'
}

export const EditMedicationModal = ({
  medicationName,
  logged,
  loggedToday,
  pausedUntil,
  onPress,
  ...frame
}: Props) => (
  <ConfirmModal
    {...frame}
    title="app.mycare.editMedicationModal.title"
    titleTypography="descriptionSemiBold"
    description={outcomeOf({ logged, loggedToday, pausedUntil })}
    options={{ name: medicationName, date: pausedUntil && formatShortDate(pausedUntil) }}
    confirmText="app.mycare.editMedicationModal.edit"
    confirmTestID="saveNewEditsButton"
    onConfirm={onPress}
    cancelText="app.mycare.editMedicationModal.cancel"
  />
)
