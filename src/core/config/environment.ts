import { buildSettings } from '@/platform/buildSettings'

const { ENVIRONMENT } = buildSettings

export const isDevelopment = ENVIRONMENT === 'DEVELOPMENT'
export const isStaging = ENVIRONMENT === 'STAGING'
/** Every build but the one for the public. */
export const isBeta = ENVIRONMENT !== 'PRODUCTION'
