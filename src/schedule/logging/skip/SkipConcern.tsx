import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { Route } from '@/core/navigation/routes'
import { useOpenOnToday } from '@/dashboard/tabs/useOpenOnToday'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { Spacing } from '@/ui/theme/spacing'
import { resetLogMedication } from '../../events/actions'
import { getLogMedication } from '../../events/selectors'
import { LogBody } from '../components/LogBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import { LogModal } from '../components/LogModal'
import { skipMedicationId } from './skipMedicationId'

/** Follows a skip that may be a matter for the care team. */
export function SkipConcern() {
  const dispatch = useDispatch()
  const { openTrack } = useOpenOnToday()
  const { skipReasonType } = useSelector(getLogMedication)

  const close = () => {
    dispatch(resetLogMedication())
    dispatch(closeModal('SKIP_CONCERN_MODAL'))
  }
  const logSymptom = () => {
    close()
    openTrack(Route.LogSymptoms)
  }

  return (
    <LogModal onClose={close} testID="SkipConcern">
      <LogBody
        translationKey="app.mycare.logMedicationModal.skipMedication.sideEffect.header"
        type="medication"
      >
        <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.sideEffect.title" />
        {skipReasonType === skipMedicationId.SIDE_EFFECTS && (
          <LogLine
            translationKey="app.mycare.logMedicationModal.skipMedication.sideEffect.subtitle"
            marginTop={Spacing.m}
          />
        )}
      </LogBody>
      {skipReasonType === skipMedicationId.OTHER && (
        <LogButton onPress={close} title="app.mycare.logMedicationModal.skipMedication.continue" />
      )}
      {skipReasonType === skipMedicationId.SIDE_EFFECTS && (
        <>
          <LogButton
            onPress={logSymptom}
            title="app.mycare.logMedicationModal.skipMedication.sideEffect.confirm"
          />
          <CancelButton
            label="app.mycare.logMedicationModal.skipMedication.sideEffect.cancel"
            onPress={close}
          />
        </>
      )}
    </LogModal>
  )
}
