/*
 * Lays out one dose with its strength, its dosing note and a link to edit the medication, and
 * below that the buttons its state allows. A logged dose can have its log removed or, after a
 * switch to editing, saved anew. Another dose can be marked as taken at the time in the field, or
 * skipped; an as-needed one has a cancel button in place of the skip. Presses go to the parent,
 * which decides what is sent.
 */
import { useState } from 'react'

import { isDateAfter, isDateCurrent } from '@/core/time/dates'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'
import { strengthOf } from '../../events/strength'
import { DoseBody } from '../components/DoseBody'
import { DosingNote } from '../components/DosingNote'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import { TakenTimeField } from '../components/TakenTimeField'
import { timeInWords } from '../timeInWords'
import { isAsNeeded } from './submission'
import type { Dose, Submission } from './types'

type Props = {
  dose: Dose
  /**
   * What the field shows and the parent submits. The wording above the buttons and canBeLogged go
   * by the dose's own takeTime instead.
   */
  takenTime: Date
  onTimeChange: (clockTime: string) => void
  onSubmit: (submission: Submission) => void
  /**
   * Makes the parent show the skip form in place of this view; nothing is sent yet.
   */
  setSkipLogMode: () => void
  onEditMedication: () => void
  onCancel: () => void
}

/**
 * For an open dose this decides on the whole set of buttons, for a logged one just on the time
 * field. The log of a deleted medication can therefore still be removed.
 */
const canBeLogged = ({ medication, takeTime }: Dose) =>
  !medication.dateDeleted && !isDateAfter(takeTime)

/** An as-needed dose was taken on the chosen day, which may not be over. */
const DoseTimeField = ({ dose, takenTime, onTimeChange }: Props) => (
  <TakenTimeField
    maximumDate={isAsNeeded(dose) && isDateCurrent(dose.date) ? new Date() : undefined}
    onChange={onTimeChange}
    value={takenTime}
  />
)

function TakenDose(props: Props) {
  const { dose, onSubmit } = props
  const [isEditLogMode, setIsEditLogMode] = useState(false)
  // Both modes share this handler. For a dose that has an event, a press with the flag false
  // removes the log, and one with the flag true saves it with the time from the field.
  const button = { onPress: () => onSubmit({ isEditLogMode }), testID: 'logMedicationButton' }

  return isEditLogMode ? (
    <>
      {canBeLogged(dose) && <DoseTimeField {...props} />}
      <LogButton {...button} title="app.mycare.logMedicationModal.saveText" />
    </>
  ) : (
    <>
      <LogButton {...button} isUndo title="app.mycare.logMedicationModal.untakeText" />
      <CancelButton
        label="app.mycare.logMedicationModal.editThisLog"
        onPress={() => setIsEditLogMode(true)}
        testID="editLogMedicationButton"
      />
    </>
  )
}

function OpenDose(props: Props) {
  const button = {
    // There is no log to edit yet, so the flag is false and the parent does not track the press as
    // an edit.
    onPress: () => props.onSubmit({ isEditLogMode: false }),
    testID: 'logMedicationButton',
  }
  return (
    <>
      <DoseTimeField {...props} />
      {isAsNeeded(props.dose) ? (
        <>
          <LogButton {...button} title="app.mycare.addAsRequiredMedication.takeMedication" />
          <CancelButton onPress={props.onCancel} />
        </>
      ) : (
        <>
          <LogButton {...button} title="app.mycare.logMedicationModal.markAsTaken" />
          <CancelButton
            label="app.mycare.logMedicationModal.markAsSkipped"
            onPress={props.setSkipLogMode}
          />
        </>
      )}
    </>
  )
}

/** One dose, and what can be done with it. */
export function LogMedication(props: Props) {
  const { dose } = props
  const { title, status, takeTime, medication } = dose
  const { dosage, dosageUnit: unit } = strengthOf(dose)
  // Any other status is treated as open. A skipped dose does not get here, as the parent shows the
  // skip view for it.
  const isLogged = status === 'LOGGED'

  return (
    <>
      <DoseBody dose={dose}>
        <LogLine
          translationKey={`app.mycare.logMedicationModal.${isLogged ? 'takenAt' : 'dosage'}`}
          options={{ timestamp: timeInWords(takeTime), dosage, unit, medication: title }}
        />
        <DosingNote medication={medication} textAlign="center" />
        {medication.dateDeleted ? (
          <LogLine
            translationKey="app.mycare.logMedicationModal.notEditable"
            typography="smallDescriptionItalic"
            marginTop={Spacing.m}
          />
        ) : (
          <TextLink
            color="primary_plum"
            onPress={props.onEditMedication}
            title="app.mycare.logMedicationModal.edit"
            typography="smallHyperlink"
          />
        )}
      </DoseBody>
      {isLogged ? <TakenDose {...props} /> : canBeLogged(dose) && <OpenDose {...props} />}
    </>
  )
}
