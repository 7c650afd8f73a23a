import { buildSettings } from '@/platform/buildSettings'

/** The backends that testers may choose from, with their names in the chooser. */
export const API_HOST_TYPE = {
  PRODUCTION: 'Production',
  PRODUCTION_DORROWBANK: 'Production Dorrowbank',
  STAGING: 'Staging',
  STAGING_DORROWBANK: 'Staging Dorrowbank',
  DEVELOPMENT: 'Development',
  DEVELOPMENT_DORROWBANK: 'Development Dorrowbank',
  LOCAL: 'Local',
  FEATURE: 'Feature',
} as const

export type ApiHostType = keyof typeof API_HOST_TYPE

export const apiHostTypes = Object.keys(API_HOST_TYPE) as ApiHostType[]

let currentHost = buildSettings.API_HOST

/** The base URL of the backend; it ends with "/". */
export const getApiHost = () => currentHost

/** Sends all further requests to that backend; without a known one, to the build's default. */
export function setApiHost(type: ApiHostType | null, feature = '') {
  // Only the address of feature builds has a place for the name. A slash or a dot would lead to
  // another host.
  const name = feature.replace(/[^a-z\d-]/gi, '')
  const host = type && buildSettings[`API_HOST_${type}`]?.replace('{feature}', name)
  currentHost = host || buildSettings.API_HOST
  return currentHost
}

/** The first type with the current base URL; a URL of no type is a feature's. */
export const getApiHostType = (): ApiHostType =>
  apiHostTypes.find((type) => buildSettings[`API_HOST_${type}`] === currentHost) ?? 'FEATURE'

/** The first part of the current host's name, when it is nothing but letters. */
export const getApiFeatureHost = () => /\/([a-z]+)\./i.exec(currentHost)?.[1] ?? null
