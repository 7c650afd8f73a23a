import { openBrowserStore } from '../browserStore'
import type { KeyValueStorage } from './types'

export const keyValueStorage: KeyValueStorage = openBrowserStore('store')
