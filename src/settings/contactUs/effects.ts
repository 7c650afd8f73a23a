import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { submitContactUsRequest } from './requests'

function* confirmMessage(): Steps {
  yield* put(setModal('CONTACT_US_SUBMITTED_MODAL'))
  yield* trackEvent('contactUsMessageSubmittedSuccessfully')
}

export function* contactUsSaga(): Steps {
  yield* onEvery(submitContactUsRequest.succeeded, confirmMessage)
}
