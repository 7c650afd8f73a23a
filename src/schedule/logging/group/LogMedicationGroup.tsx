import { useState } from 'react'

import { formatTime } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'
import type { LogMedicationGroupRecord } from '../../events/types'
import { LogButton } from '../components/LogButton'
import { LogHeading } from '../components/LogHeading'
import { LogLine } from '../components/LogLine'
import { TakenTimeField } from '../components/TakenTimeField'
import { DoseTicks } from './DoseTicks'

export type SubmitType = 'post' | 'patch' | 'delete'

type Props = {
  logMedicationGroupData: LogMedicationGroupRecord
  takenTime: Date
  selectedMedicationsIds: string[]
  toggleMedication: (which: string | boolean) => void
  onTimeChange: (takeTime: Instant) => void
  onSubmit: (submitType: SubmitType) => void
}

const OpenGroup = ({ logMedicationGroupData: { medications }, ...props }: Props) => (
  <>
    <LogHeading
      translationKey="app.mycare.logMedicationModal.logMultipleMedications"
      type="medication"
    />
    <DoseTicks
      medications={medications}
      selectedMedicationsIds={props.selectedMedicationsIds}
      toggleMedication={props.toggleMedication}
    />
    <TakenTimeField onChange={props.onTimeChange} value={props.takenTime} />
    <LogButton
      isActive={props.selectedMedicationsIds.length > 0}
      onPress={() => props.onSubmit('post')}
      testID="logMedicationButton"
      title="app.mycare.logMedicationModal.markAsTaken"
    />
  </>
)

function TakenGroup({ logMedicationGroupData: { medications, takeTime }, ...props }: Props) {
  const [isEditMode, setIsEditMode] = useState(false)
  return (
    <>
      <LogHeading
        translationKey="app.mycare.logMedicationModal.editMultipleMedications"
        type="medication"
        marginBottom={Spacing.xs}
      />
      {medications.map(({ medicationEventId, title, medication: { dosage, dosageUnit } }) => (
        <LogLine key={medicationEventId} verbatim={`${title}; ${dosage}${dosageUnit}`} />
      ))}
      {isEditMode ? (
        <>
          <TakenTimeField onChange={props.onTimeChange} value={props.takenTime} />
          <LogButton
            onPress={() => props.onSubmit('patch')}
            testID="logMedicationButton"
            title="app.mycare.logMedicationModal.saveText"
          />
        </>
      ) : (
        <>
          <LogLine
            translationKey="app.mycare.logMedicationModal.takenAtGroup"
            options={{ timestamp: formatTime(takeTime) }}
            typography="descriptionSemiBold"
            marginTop={Spacing.m}
          />
          <LogButton
            isUndo
            onPress={() => props.onSubmit('delete')}
            testID="logMedicationButton"
            title="app.mycare.logMedicationModal.untakeAll"
          />
          <TextLink
            onPress={() => setIsEditMode(true)}
            role="button"
            testID="editLogMedicationButton"
            title="app.mycare.logMedicationModal.editThisLog"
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
