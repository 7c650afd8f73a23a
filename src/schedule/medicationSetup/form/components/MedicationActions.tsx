import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'
import type { MedicationFormValues } from '../../../carePlan/types'
import { ButtonRow } from '../../components/ButtonRow'
import { CompleteMedicationModal } from '../modals/CompleteMedicationModal'
import { DeleteMedicationModal } from '../modals/DeleteMedicationModal'
import { EditCyclesModal } from '../modals/EditCyclesModal'
import { EditMedicationModal } from '../modals/EditMedicationModal'

const TEXTS = 'app.mycare.medicationScreen'

type Question = 'save' | 'complete' | 'delete'

type Props = {
  medication: MedicationFormValues
  canSave: boolean
  canComplete: boolean
  onBack: () => void
  onSave: () => void
  onComplete: () => void
  onDelete: () => void
}

/** The foot of the form. Whatever changes the medication asks first. */
export function MedicationActions({ medication, ...props }: Props) {
  const [openQuestion, setOpenQuestion] = useState<Question | null>(null)
  const [agreed, setAgreed] = useState<{ act: () => void } | null>(null)
  const isCyclic = medication.frequency === 'CYCLIC'

  const close = () => setOpenQuestion(null)
  const confirmed = (act: () => void) => () => {
    setAgreed({ act })
    close()
  }
  // The page scrolls, or is left, only once the question no longer lies over it.
  const carryOut = () => {
    setAgreed(null)
    agreed?.act()
  }
  const asking = (question: Question) => ({
    isModalVisible: openQuestion === question,
    setIsModalVisible: close,
    onModalHide: carryOut,
    medicationName: medication.name ?? '',
  })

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
          onPress: () => setOpenQuestion('save'),
          isActive: props.canSave,
          testID: 'FinishMedicationEditingButton',
        }}
      />
      {props.canComplete && (
        <TextLink
          role="button"
          title={isCyclic ? `${TEXTS}.complete` : `${TEXTS}.stop`}
          color="primary_plum"
          onPress={() => setOpenQuestion('complete')}
          style={styles.link}
        />
      )}
      <TextLink
        role="button"
        title={`${TEXTS}.delete_html`}
        typography="smallDescription"
        onPress={() => setOpenQuestion('delete')}
        style={[styles.link, styles.delete]}
        textStyle={styles.deleteText}
      />

      {isCyclic ? (
        <EditCyclesModal {...asking('save')} onPress={confirmed(props.onSave)} />
      ) : (
        <EditMedicationModal
          {...asking('save')}
          logged={medication.logged}
          loggedToday={medication.loggedToday}
          onPress={confirmed(props.onSave)}
        />
      )}
      <CompleteMedicationModal
        {...asking('complete')}
        onCompleteMedication={confirmed(props.onComplete)}
      />
      <DeleteMedicationModal {...asking('delete')} onDeleteMedication={confirmed(props.onDelete)} />
    </>
  )
}

const styles = StyleSheet.create({
  link: { marginTop: Spacing.m },
  delete: { justifyContent: 'flex-start' },
  deleteText: { flexShrink: 1, textAlign: 'left' },
})
