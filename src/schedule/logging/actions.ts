import { createAction } from '@reduxjs/toolkit'

import type { logMedicationRequest } from '../events/requests'

/** Logs a dose as soon as no earlier log of it is being taken back. */
export const logDose = createAction<ReturnType<typeof logMedicationRequest>['payload']>('LOG_DOSE')
