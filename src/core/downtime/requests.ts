import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'

export type Health = { ok?: boolean; maintenanceUntil?: string }

export const checkHealthRequest = defineRequest<void, Health>('CHECK_HEALTH_REQUEST', () => ({
  method: 'get',
  url: api`_health`,
}))
