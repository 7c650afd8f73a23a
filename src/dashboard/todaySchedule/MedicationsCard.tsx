import { formatTime } from '@/core/time/dates'
import { SCHEDULE_ITEM_ICONS } from '@/schedule/daily/cards/ItemPicture'
import type { MedicationItem } from '@/schedule/events/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { ChecklistCard } from './ChecklistCard'
import { ChecklistRow } from './ChecklistRow'

function nameAndDose({ title, displayMedication }: MedicationItem) {
  const { dosage, dosageUnit } = displayMedication ?? {}
  return dosage ? `${title} ${dosage}${dosageUnit ?? ''}` : title
}

type Props = { medications: MedicationItem[]; loggedMedicationsAmount: number; onPress: () => void }

export const MedicationsCard = ({ medications, loggedMedicationsAmount, onPress }: Props) => (
  <ChecklistCard
    Icon={SCHEDULE_ITEM_ICONS.medication}
    title="app.dashboard.todaysSchedule.medications.title"
    titleCompleted="app.dashboard.todaysSchedule.medications.titleCompleted"
    options={{ count: medications.length, remaining: medications.length - loggedMedicationsAmount }}
    onCompletedPress={onPress}
    testID="scheduledMedications"
  >
    {medications.map((dose) => (
      <ChecklistRow
        key={dose.medicationEventId}
        time={formatTime(dose.time)}
        isDone={dose.isLogged}
        onPress={onPress}
      >
        <LocalisedText verbatim={nameAndDose(dose)} typography="description" />
      </ChecklistRow>
    ))}
  </ChecklistCard>
)
