import { boolean, date, record } from '../reading/readers'
import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'
import type { Instant } from '../time/instants'

export type Health = { ok?: boolean; maintenanceUntil?: Instant }

export const checkHealthRequest = defineRequest<void, Health>(
  'CHECK_HEALTH_REQUEST',
  () => ({
    method: 'get',
    url: api`_health`,
  }),
  {
    reads: record({}, { ok: boolean, maintenanceUntil: date }),
    mayLackBody: true,
    outlivesSignIn: true,
  },
)
