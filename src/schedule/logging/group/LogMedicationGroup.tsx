/*
 * Shows a group of doses in one of two forms, depending on whether it has been logged. An open
 * group has ticks, a time field and a button that sends 'post'. A logged one first offers to
 * remove the logs with 'delete', or to switch to editing, where a new time is saved with 'patch'.
 * Ticks and time belong to the parent and change through its callbacks; just the switch to editing
 * is kept here.
 */
import { useState } from 'react'

import { CancelButton } from '@/ui/buttons/CancelButton'
import { Spacing } from '@/ui/theme/spacing'
import { strengthOf } from '../../events/strength'
import type { DoseGroupInModal, MedicationItem } from '../../events/types'
import { LogBody } from '../components/LogBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import { TakenTimeField } from '../components/TakenTimeField'
import { timeInWords } from '../timeInWords'
import { DoseTicks } from './DoseTicks'

/**
 * The container turns 'post' and 'patch' into the same bulk log request, told apart by a flag, and
 * 'delete' into the bulk removal.
 */
export type SubmitType = 'post' | 'patch' | 'delete'

type Props = {
  logMedicationGroupData: DoseGroupInModal
  /**
   * Null while the doses have different times and none was picked. An edit cannot be saved until
   * there is one.
   */
  takenTime: Date | null
  selectedMedicationsIds: string[]
  /**
   * An id flips that dose, true ticks the whole group and false clears it.
   */
  toggleMedication: (which: string | boolean) => void
  onTimeChange: (clockTime: string) => void
  onSubmit: (submitType: SubmitType) => void
}

const OpenGroup = ({ logMedicationGroupData: { medications, date }, ...props }: Props) => (
  <>
    <LogBody
      due={date}
      translationKey="app.mycare.logMedicationModal.logMultipleMedications"
      type="medication"
    >
      <DoseTicks
        due={date}
        medications={medications}
        selectedMedicationsIds={props.selectedMedicationsIds}
        toggleMedication={props.toggleMedication}
      />
    </LogBody>
    <TakenTimeField onChange={props.onTimeChange} value={props.takenTime} />
    <LogButton
      isActive={props.selectedMedicationsIds.length > 0}
      onPress={() => props.onSubmit('post')}
      testID="logMedicationButton"
      title="app.mycare.logMedicationModal.markAsTaken"
    />
  </>
)

/**
 * A title 'Ibuprofen' with dosage 200 and unit 'mg' gives 'Ibuprofen; 200mg'.
 */
const nameOf = (dose: MedicationItem) => {
  const { dosage, dosageUnit } = strengthOf(dose)
  return `${dose.title}; ${dosage}${dosageUnit}`
}

function TakenGroup({ logMedicationGroupData: { medications, date }, ...props }: Props) {
  // Nothing here sets this back to false. It is lost with the component, so the next group, or
  // this one when opened again, starts with the undo button.
  const [isEditMode, setIsEditMode] = useState(false)
  // The set drops repeated wordings: logs at 08:00, 08:00 and 08:10 leave two times, which the
  // line below joins with a comma.
  const takenTimes = new Set(medications.map(({ log }) => log && timeInWords(log.date)))
  return (
    <>
      <LogBody
        due={date}
        translationKey="app.mycare.logMedicationModal.editMultipleMedications"
        type="medication"
        marginBottom={Spacing.xs}
      >
        {medications.map((dose) => (
          <LogLine key={dose.medicationEventId} verbatim={nameOf(dose)} />
        ))}
        {!isEditMode && (
          <LogLine
            translationKey="app.mycare.logMedicationModal.takenAtGroup"
            options={{ timestamp: [...takenTimes].join(', ') }}
            typography="descriptionSemiBold"
            marginTop={Spacing.m}
          />
        )}
      </LogBody>
      {isEditMode ? (
        <>
          <TakenTimeField onChange={props.onTimeChange} value={props.takenTime} />
          <LogButton
            isActive={!!props.takenTime}
            onPress={() => props.onSubmit('patch')}
            testID="logMedicationButton"
            title="app.mycare.logMedicationModal.saveText"
          />
        </>
      ) : (
        <>
          <LogButton
            isUndo
            onPress={() => props.onSubmit('delete')}
            testID="logMedicationButton"
            title="app.mycare.logMedicationModal.untakeAll"
          />
          <CancelButton
            label="app.mycare.logMedicationModal.editThisLog"
            onPress={() => setIsEditMode(true)}
            testID="editLogMedicationButton"
          />
        </>
      )}
    </>
  )
}

/** The doses of one time, to be logged together or to have their logs changed together. */
export const LogMedicationGroup = (props: Props) =>
  props.logMedicationGroupData.isMedicationGroupLogged ? (
    <TakenGroup {...props} />
  ) : (
    <OpenGroup {...props} />
  )
