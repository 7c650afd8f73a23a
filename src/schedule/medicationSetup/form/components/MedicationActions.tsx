import { StyleSheet } from 'react-native'

import { ButtonRow } from '@/ui/buttons/ButtonRow'
import { TextLink } from '@/ui/buttons/TextLink'
import { useModal } from '@/ui/modal/useModal'
import { Spacing } from '@/ui/theme/spacing'
import type { MedicationFormValues } from '../../../carePlan/types'
import type { LastDay } from '../lastDay'
import { CompleteMedicationModal } from '../modals/CompleteMedicationModal'
import { DeleteMedicationModal } from '../modals/DeleteMedicationModal'
import { EditCyclesModal } from '../modals/EditCyclesModal'
import { EditMedicationModal } from '../modals/EditMedicationModal'

const TEXTS = 'app.mycare.medicationScreen'

type Props = {
  medication: MedicationFormValues
  canSave: boolean
  canComplete: boolean
  lastDay: LastDay
  /** The new first day of a medication in use, if that is still to come. */
  pausedUntil?: string
  onBack: () => void
  onSave: () => void
  onComplete: () => void
  onDelete: () => void
}

/** The foot of the form. Whatever changes the medication asks first. */
export function MedicationActions({ medication, ...props }: Props) {
  const saving = useModal()
  const completing = useModal()
  const deleting = useModal()
  const isCyclic = medication.frequency === 'CYCLIC'
  const medicationName = medication.name ?? ''
  const save = () => saving.closeThen(props.onSave)

  return (
    <>
      <ButtonRow
        back={{
          title: `${TEXTS}.back`,
          onPress: props.onBack,
          testID: 'CancelMedicationEditingButton',
        }}
        forward={{
          title: `${TEXTS}.save`,
          onPress: saving.open,
          isActive: props.canSave,
          testID: 'FinishMedicationEditingButton',
        }}
      />
      {props.canComplete && (
        <TextLink
          role="button"
          title={isCyclic ? `${TEXTS}.complete` : `${TEXTS}.stop`}
          color="primary_plum"
          onPress={completing.open}
          style={styles.link}
        />
      )}
      <TextLink
        role="button"
        title={`${TEXTS}.delete_html`}
        typography="smallDescription"
        onPress={deleting.open}
        style={[styles.link, styles.delete]}
        textStyle={styles.deleteText}
      />

      {isCyclic ? (
        <EditCyclesModal
          {...saving.frame}
          medication={medication}
          pausedUntil={props.pausedUntil}
          onPress={save}
        />
      ) : (
        <EditMedicationModal
          {...saving.frame}
          medicationName={medicationName}
          logged={medication.logged}
          loggedToday={medication.loggedToday}
          pausedUntil={props.pausedUntil}
          onPress={save}
        />
      )}
      <CompleteMedicationModal
        {...completing.frame}
        medicationName={medicationName}
        lastDay={props.lastDay}
        onCompleteMedication={() => completing.closeThen(props.onComplete)}
      />
      <DeleteMedicationModal
        {...deleting.frame}
        medicationName={medicationName}
        onDeleteMedication={() => deleting.closeThen(props.onDelete)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  link: { marginTop: Spacing.m },
  delete: { alignSelf: 'flex-start' },
  deleteText: { flexShrink: 1, textAlign: 'left' },
})
