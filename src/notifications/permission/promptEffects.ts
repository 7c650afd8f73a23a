import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setShouldAskForPermissions } from '@/core/permissions/actions'
import {
  getBatteryOptimisationPermissionState,
  getModalReminderLastSeen,
  getPushNotificationsPermissionState,
} from '@/core/permissions/selectors'
import { buildSettings } from '@/platform/buildSettings'
import { device } from '@/platform/device'
import { addMedicationRequest, submitAddAppointmentRequest } from '@/schedule/carePlan/requests'
import { duePrompts } from './duePrompts'

function* onMedicationOrAppointmentSuccess(): Steps {
  const facts = {
    push: yield* select(getPushNotificationsPermissionState),
    lastSeen: yield* select(getModalReminderLastSeen),
    battery: yield* select(getBatteryOptimisationPermissionState),
    isAndroid: device.os === 'android',
    isTestBuild: !!buildSettings.IS_E2E_ENV,
  }
  const permissionsToAskFor = duePrompts(facts, Date.now())
  if (permissionsToAskFor.length > 0)
    yield* put(setShouldAskForPermissions({ permissionsToAskFor }))
}

export function* permissionPromptsSaga(): Steps {
  yield* onEvery(
    [addMedicationRequest.succeeded, submitAddAppointmentRequest.succeeded],
    onMedicationOrAppointmentSuccess,
  )
}
