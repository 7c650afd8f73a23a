/*
 * Lists the doses of a group as rows to tick, with a link below that ticks or clears them
 * together. It keeps no state: the ticked ids come in as a prop, a press goes out through one
 * callback, and the rows change when the parent passes new ids.
 */
import { StyleSheet, View } from 'react-native'

import { formatTime } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { TextLink } from '@/ui/buttons/TextLink'
import { CheckBox } from '@/ui/inputs/CheckBox'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { strengthOf } from '../../events/strength'
import type { MedicationItem } from '../../events/types'
import { DosingNote } from '../components/DosingNote'

type Props = {
  medications: MedicationItem[]
  /** When they are due, unless one was moved since. */
  due: Instant
  /**
   * These have to be ids of the doses in the list, without repeats, since their number is compared
   * with the number of doses.
   */
  selectedMedicationsIds: string[]
  /** One dose by its id, or all of them at once. */
  toggleMedication: (which: string | boolean) => void
}

/** The doses of a group, to tick those that were taken. */
export function DoseTicks({ medications, due, selectedMedicationsIds, toggleMedication }: Props) {
  // With 2 of 3 doses ticked the link reads 'selectAll' and sends true; with 3 of 3 it reads
  // 'deselectAll' and sends false.
  const isAllTicked = selectedMedicationsIds.length === medications.length
  return (
    <View style={styles.list}>
      {medications.map((dose) => {
        const { medicationEventId, title, date } = dose
        const { dosage, dosageUnit } = strengthOf(dose)
        // In a group due at 08:00, a dose moved to 09:30 has its own time added after its
        // strength, while one still due at 08:00 shows the strength alone.
        const ownTime = date === due ? '' : `, ${formatTime(date)}`
        const isTicked = selectedMedicationsIds.includes(medicationEventId)
        return (
          <ChoiceArea
            key={medicationEventId}
            isChosen={isTicked}
            onPress={() => toggleMedication(medicationEventId)}
            role="checkbox"
            style={styles.dose}
          >
            <CheckBox isActive={isTicked} useView />
            <View style={styles.texts}>
              <LocalisedText verbatim={title} typography="descriptionSemiBold" />
              <LocalisedText
                verbatim={`${dosage} ${dosageUnit}${ownTime}`}
                typography="smallDescription"
              />
              <DosingNote medication={dose.medication} />
            </View>
          </ChoiceArea>
        )
      })}
      <TextLink
        color="primary_plum"
        onPress={() => toggleMedication(!isAllTicked)}
        role="button"
        style={styles.all}
        title={`app.mycare.logMedicationModal.${isAllTicked ? 'deselectAll' : 'selectAll'}`}
        typography="smallHyperlink"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { marginTop: Spacing.s },
  dose: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    paddingVertical: Spacing.s,
    borderBottomColor: appColors.border_gray_2,
    borderBottomWidth: 1,
  },
  texts: { flex: 1 },
  all: { alignSelf: 'flex-start' },
})
