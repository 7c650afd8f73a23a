import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { Spacing } from '@/ui/theme/spacing'
import { setSkipMedicationLogNote, setSkipMedicationLogReason } from '../../events/actions'
import { getMedicationSkipReasonRequest } from '../../events/requests'
import { getMedicationSkipReasons } from '../../events/selectors'
import { strengthOf } from '../../events/strength'
import { DoseBody } from '../components/DoseBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import type { Dose, Submission } from '../medication/types'
import { timeInWords } from '../timeInWords'
import { skipMedicationId } from './skipMedicationId'
import { SkipNoteStep } from './SkipNoteStep'
import { SkipReasonStep } from './SkipReasonStep'

type Props = { dose: Dose; onSubmit: (submission: Submission) => void; onModalClose: () => void }

function SkippedDose({ dose, onSubmit }: Props) {
  const { dosage, dosageUnit: unit } = strengthOf(dose)
  const listed = useSelector(getMedicationSkipReasons).find(({ id }) => id === dose.skipReasonType)
  return (
    <>
      <DoseBody dose={dose}>
        <LogLine
          translationKey="app.mycare.logMedicationModal.skipMedication.skippedAt"
          options={{ timestamp: timeInWords(dose.takeTime), dosage, unit }}
        />
        <LogLine
          translationKey="app.mycare.logMedicationModal.skipMedication.skippedReason"
          options={{ reason: dose.skipReasonNotes ?? listed?.value ?? '' }}
        />
      </DoseBody>
      <LogButton
        isUndo
        onPress={() => onSubmit({ isSkipMedicationMode: true })}
        testID="logMedicationButton"
        title="app.mycare.logMedicationModal.skipMedication.unSkip"
      />
    </>
  )
}

function SkipSteps({ dose, onSubmit, onModalClose }: Props) {
  const { skipReasonType, skipReasonNotes } = dose
  const dispatch = useDispatch()
  const reasons = useSelector(getMedicationSkipReasons)
  const areUnknown = useHasFailed(getMedicationSkipReasonRequest) && reasons.length === 0

  const write = (note: string) => dispatch(setSkipMedicationLogNote({ skipReasonNotes: note }))
  const confirmReason = () => {
    if (skipReasonType === skipMedicationId.OTHER) write('')
    else onSubmit({ isSkipMedicationMode: true })
  }

  const step =
    typeof skipReasonNotes === 'string' ? (
      <SkipNoteStep
        dose={dose}
        note={skipReasonNotes}
        onChange={write}
        onConfirm={() => onSubmit({ isSkipMedicationMode: true, skipReasonNotes })}
      />
    ) : (
      <SkipReasonStep
        dose={dose}
        onChoose={(id) => dispatch(setSkipMedicationLogReason({ skipReasonType: id }))}
        onConfirm={confirmReason}
        reasons={reasons}
      />
    )

  return (
    <>
      {areUnknown ? (
        <DoseBody dose={dose}>
          <LoadFailure
            onRetry={() => dispatch(getMedicationSkipReasonRequest())}
            style={styles.failure}
          />
        </DoseBody>
      ) : (
        step
      )}
      <CancelButton
        label="app.mycare.logMedicationModal.skipMedication.cancel"
        onPress={onModalClose}
      />
    </>
  )
}

/** Asks why a dose is skipped; of a skipped dose it tells why, and offers to take that back. */
export const SkipMedication = (props: Props) =>
  props.dose.status === 'SKIPPED' ? <SkippedDose {...props} /> : <SkipSteps {...props} />

const styles = StyleSheet.create({ failure: { marginTop: Spacing.m } })
