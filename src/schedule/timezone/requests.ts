import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { MissedDose } from './types'

/** Moves every dose to its clock time in the account's zone; those now past come back. */
export const patchUpdateScheduleRequest = defineRequest<void, { medicationEvents?: MissedDose[] }>(
  'PATCH_UPDATE_SCHEDULE_REQUEST',
  () => ({ method: 'patch', url: api`api/v1/current/update-schedule` }),
  { isWaitedFor: true },
)
