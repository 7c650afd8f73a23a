import { trackMixpanelEvent } from '@/core/analytics/actions'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { submitContactUsRequest } from './requests'

function* confirmMessage(): Steps {
  yield* put(setModal('CONTACT_US_SUBMITTED_MODAL'))
  yield* put(trackMixpanelEvent({ eventName: 'contactUsMessageSubmittedSuccessfully' }))
}

export function* contactUsSaga(): Steps {
  yield* onEvery(submitContactUsRequest.succeeded, confirmMessage)
}
