import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'

type AppVersion = { latest?: string; minimum?: string; releaseNotes?: string | null }

export const getLatestVersionRequest = defineRequest<void, AppVersion>(
  'GET_LATEST_VERSION_REQUEST',
  () => ({ method: 'get', url: api`api/v1/service/app-version` }),
  { fallbacks: { latest: '', minimum: '', releaseNotes: '' }, outlivesSignIn: true },
)
