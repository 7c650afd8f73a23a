import { buildSettings } from '.'

const E2E_ENVIRONMENTS = ['E2E_Beta', 'E2E_Alpha', 'E2E_Production']

/** In builds for end-to-end tests the analytics services are off. */
export const isE2E = E2E_ENVIRONMENTS.includes(buildSettings.ENV_NAME ?? '')
