import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { setPendingRoute } from '@/core/navigation/flow/actions'
import { getCurrentFlow } from '@/core/navigation/flow/selectors'
import { conditionallyLeaveConfigureMedicationFlow } from './actions'

export function* leaveGuardSaga(): Steps {
  yield* onEvery(conditionallyLeaveConfigureMedicationFlow, function* ({ payload: move }) {
    if ((yield* select(getCurrentFlow)) !== 'ConfigureMedication') return yield* call(move)
    yield* put(setPendingRoute(move))
    yield* put(setModal('QUIT_CONFIGURE_MEDICATION_MODAL'))
  })
}
