import { buildSettings } from '@/platform/buildSettings'
import { device } from '@/platform/device'

const ONE_YEAR = '31536000'

/** The address of Fitbit's page of consent; none in a build that is not set up for Fitbit. */
export function getAuthorisationAddress(state: string) {
  const { FITBIT_AUTH_PAGE, FITBIT_CLIENT_ID, FITBIT_AUTH_LINK } = buildSettings
  if (!FITBIT_AUTH_PAGE || !FITBIT_CLIENT_ID || !FITBIT_AUTH_LINK) return undefined
  const query = Object.entries({
    client_id: FITBIT_CLIENT_ID,
    response_type: 'code',
    scope: 'heartrate weight activity profile sleep',
    redirect_uri: FITBIT_AUTH_LINK,
    expires_in: ONE_YEAR,
    state,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return `${FITBIT_AUTH_PAGE}?${query.join('&')}`
}

// The redirect always reaches Android with a fragment behind its query.
const queryPattern = (os: string) => (os === 'android' ? /\?(.*)#/ : /\?([^#]*)/)

/** The one-time code on the link back from that page, and the state that was sent there. */
export function readFitbitAnswer(link: string, os = device.os) {
  const { FITBIT_AUTH_LINK } = buildSettings
  const isWayBack = !!FITBIT_AUTH_LINK && link.startsWith(FITBIT_AUTH_LINK)
  const query = new URLSearchParams(isWayBack ? queryPattern(os).exec(link)?.[1] : '')
  return { code: query.get('code'), state: query.get('state') }
}
