/*
 * Stacks two accordions in one scroll view, medications above appointments, with a separator
 * between them. It holds no state and passes presses straight to the callbacks in its props. The
 * two halves differ in their item component and in their add button's callback, but share one
 * callback for seeing everything.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { Separator } from '@/ui/screen/Separator'
import { Spacing } from '@/ui/theme/spacing'
import type { Appointment, MedicationRecord } from '../../carePlan/types'
import { Accordion } from '../components/Accordion'
import { AppointmentItem } from '../components/AppointmentItem'
import { MedicationItem } from '../components/MedicationItem'
import type { ContentType } from '../types'

type Props = {
  medications: readonly MedicationRecord[]
  activeAppointments: readonly Appointment[]
  onMedicationPress: (medication: MedicationRecord) => void
  onAppointmentPress: (appointment: Appointment) => void
  onAddMedicationPress: () => void
  onAddAppointmentPress: () => void
  /**
   * Shared by both accordions, so the content type tells the caller which list to open.
   */
  navigateToSeeAll: (contentType: ContentType) => void
}

/**
 * The row elements carry their own keys because they are created here and not inside Accordion.
 * Medications are marked isActive without a check, so the caller must pass current ones and leave
 * out those that are over.
 */
export const ManageCare = (props: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <Accordion
      contentType="medications"
      items={props.medications}
      onAdd={props.onAddMedicationPress}
      onSeeAll={props.navigateToSeeAll}
      renderItem={(item) => (
        <MedicationItem
          key={item.medicationId}
          isActive
          item={item}
          onSelectValue={props.onMedicationPress}
        />
      )}
    />
    <Separator style={styles.separator} />
    <Accordion
      contentType="appointments"
      items={props.activeAppointments}
      onAdd={props.onAddAppointmentPress}
      onSeeAll={props.navigateToSeeAll}
      renderItem={(item) => (
        <AppointmentItem
          key={item.appointmentId}
          item={item}
          onSelectValue={props.onAppointmentPress}
        />
      )}
    />
  </ScrollView>
)

/**
 * The larger bottom padding leaves room below the last accordion when scrolled to the end.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.l, paddingTop: Spacing.m, paddingBottom: Spacing.xxl },
  separator: { marginTop: Spacing.xl, marginBottom: Spacing.m },
})
