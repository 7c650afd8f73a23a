import { buildSettings } from '../../platform/buildSettings'

let currentHost = buildSettings.API_HOST

/** The base URL of the backend; it ends with "/". */
export const getApiHost = () => currentHost
