import { onEvery } from '@/core/effects/listeners'
import { call, put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { conditionallyLeaveConfigureMedicationFlow, setPendingMove } from './actions'
import { isAddingMedication } from './isAddingMedication'

export function* leaveGuardSaga(): Steps {
  yield* onEvery(conditionallyLeaveConfigureMedicationFlow, function* ({ payload: move }) {
    if (!isAddingMedication()) return yield* call(move)
    yield* put(setPendingMove(move))
    yield* put(setModal('QUIT_CONFIGURE_MEDICATION_MODAL'))
  })
}
