import { useState } from 'react'

import { formatTime, isDateAfter } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'
import { useStepShield } from '@/ui/touch/useStepShield'
import { strengthOf } from '../../events/strength'
import { DosingNote } from '../components/DosingNote'
import { LogBody } from '../components/LogBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import { TakenTimeField } from '../components/TakenTimeField'
import type { Dose, Submission } from './types'

type Props = {
  dose: Dose
  takenTime: Date
  onTimeChange: (takeTime: Instant) => void
  onSubmit: (submission: Submission) => void
  setSkipLogMode: () => void
  onEditMedication: () => void
  onCancel: () => void
}

const canBeLogged = ({ medication, takeTime }: Dose) =>
  !medication.dateDeleted && !isDateAfter(takeTime)

function TakenDose({ dose, takenTime, onTimeChange, onSubmit }: Props) {
  const [isEditLogMode, setIsEditLogMode] = useState(false)
  useStepShield(isEditLogMode)
  const button = { onPress: () => onSubmit({ isEditLogMode }), testID: 'logMedicationButton' }

  return isEditLogMode ? (
    <>
      {canBeLogged(dose) && <TakenTimeField onChange={onTimeChange} value={takenTime} />}
      <LogButton {...button} title="app.mycare.logMedicationModal.saveText" />
    </>
  ) : (
    <>
      <LogButton {...button} isUndo title="app.mycare.logMedicationModal.untakeText" />
      <TextLink
        onPress={() => setIsEditLogMode(true)}
        role="button"
        testID="editLogMedicationButton"
        title="app.mycare.logMedicationModal.editThisLog"
      />
    </>
  )
}

function OpenDose({ dose, takenTime, onTimeChange, onSubmit, ...props }: Props) {
  const button = {
    onPress: () => onSubmit({ isEditLogMode: false }),
    testID: 'logMedicationButton',
  }
  return (
    <>
      <TakenTimeField onChange={onTimeChange} value={takenTime} />
      {dose.medication.frequency === 'AS_NEEDED' ? (
        <>
          <LogButton {...button} title="app.mycare.addAsRequiredMedication.takeMedication" />
          <CancelButton onPress={props.onCancel} />
        </>
      ) : (
        <>
          <LogButton {...button} title="app.mycare.logMedicationModal.markAsTaken" />
          <TextLink
            onPress={props.setSkipLogMode}
            role="button"
            title="app.mycare.logMedicationModal.markAsSkipped"
          />
        </>
      )}
    </>
  )
}

/** One dose, and what can be done with it. */
export function LogMedication(props: Props) {
  const { title, isLogged, takeTime, medication } = props.dose
  const { dosage, dosageUnit: unit } = strengthOf(props.dose)

  return (
    <>
      <LogBody type="medication" verbatim={title}>
        <LogLine
          translationKey={`app.mycare.logMedicationModal.${isLogged ? 'takenAt' : 'dosage'}`}
          options={{ timestamp: formatTime(takeTime), dosage, unit, medication: title }}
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
      </LogBody>
      {isLogged ? <TakenDose {...props} /> : canBeLogged(props.dose) && <OpenDose {...props} />}
    </>
  )
}
