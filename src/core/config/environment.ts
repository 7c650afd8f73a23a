import { buildSettings } from '../../platform/buildSettings'

export const isDevelopment = buildSettings.ENVIRONMENT === 'DEVELOPMENT'
