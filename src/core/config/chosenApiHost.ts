import { keyValueStorage } from '@/platform/keyValueStorage'
import { setApiHost } from './apiHost'
import type { ApiHostType } from './apiHost'

const SELECTED_API_HOST_TYPE = 'SELECTED_API_HOST_TYPE'
const SELECTED_API_HOST_FEATURE = 'SELECTED_API_HOST_FEATURE'

// A choice that could not be stored is made again at the next start.
const store = (key: string, value: string) => keyValueStorage.setItem(key, value).catch(() => {})

/** Turns to another backend, for now and for the next starts of a staging build. */
export function chooseApiHost(type: ApiHostType) {
  setApiHost(type)
  store(SELECTED_API_HOST_TYPE, type)
}

export function chooseFeatureHost(feature: string) {
  setApiHost('FEATURE', feature)
  store(SELECTED_API_HOST_TYPE, 'FEATURE')
  store(SELECTED_API_HOST_FEATURE, feature)
}

export async function restoreApiHost() {
  const type = await keyValueStorage.getItem(SELECTED_API_HOST_TYPE)
  const feature = await keyValueStorage.getItem(SELECTED_API_HOST_FEATURE)
  setApiHost(type as ApiHostType | null, feature ?? undefined)
}
