import { onEvery } from '@/core/effects/listeners'
import { call } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { forgetDamagedRecords } from '@/core/storedState/persistor'
import { storedSlices } from './storedSlices'

export function* storageSaga(): Steps {
  yield* onEvery([logUserOut, anotherUserSignedIn], () => call(forgetDamagedRecords, storedSlices))
}
