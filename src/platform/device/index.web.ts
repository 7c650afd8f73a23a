import { buildSettings } from '../buildSettings'
import type { Device } from './types'

// The shorter side tells a tablet from a phone, as it does on the phones themselves.
const TABLET_SIDE = 600

const shorterSide = () =>
  typeof window === 'undefined' ? 0 : Math.min(window.innerWidth, window.innerHeight)

export const device: Device = {
  os: 'web',
  model: 'Browser',
  systemVersion: '1',
  appVersion: buildSettings.APP_VERSION ?? '',
  isTablet: shorterSide() >= TABLET_SIDE,
}

export const getDeviceId = async () => 'browser'

export const getTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

export const getLanguageTags = (): string[] => [...navigator.languages]
