import { only, record, text } from '../reading/readers'
import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'

type AppVersion = { latest?: string; minimum?: string; releaseNotes?: string | null }

const aVersion = only(text, (version) => /^\d+(\.\d+)+$/.test(version))

export const getLatestVersionRequest = defineRequest<void, AppVersion>(
  'GET_LATEST_VERSION_REQUEST',
  () => ({ method: 'get', url: api`api/v1/service/app-version` }),
  {
    reads: record({}, { latest: aVersion, minimum: aVersion, releaseNotes: text }),
    outlivesSignIn: true,
  },
)
