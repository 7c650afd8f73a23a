import { date, listOf, orEmpty, record, text } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { MissedDose } from './types'

export const aMissedDose = record<MissedDose>({
  date,
  medication: record<MissedDose['medication']>(
    { name: orEmpty(text), dosage: orEmpty(text), dosageUnit: orEmpty(text) },
    { howToTake: text },
  ),
})

/** Moves every dose to its clock time in the account's zone. The answer lists those now past. */
export const patchUpdateScheduleRequest = defineRequest<void, { medicationEvents?: MissedDose[] }>(
  'PATCH_UPDATE_SCHEDULE_REQUEST',
  () => ({ method: 'patch', url: api`api/v1/current/update-schedule` }),
  {
    reads: record({}, { medicationEvents: listOf(aMissedDose) }),
    isWaitedFor: true,
  },
)
