import type { TranslationKey } from '@/i18n/types'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'

type Texts = {
  /** Beside its switch. */
  title: TranslationKey
  /** In the prompt: what its invitation ends with, and a note below it. */
  ending?: TranslationKey
  note?: TranslationKey
}

const textsByStore = {
  appleHealth: {
    title: 'app.settings.connectedDevicesAndApps.appleHealthKit',
    ending: 'app.common.activitiesPermission.iosExtraDescription',
  },
  androidHealth: {
    title: 'app.settings.connectedDevicesAndApps.androidHealth',
    note: 'app.common.activitiesPermission.android14Note_html',
  },
  googleFit: {
    title: 'app.settings.connectedDevicesAndApps.googleFit',
    note: 'app.common.activitiesPermission.androidNote_html',
  },
} as const

export const healthStoreTexts: Texts = textsByStore[nativeHealthKitKey]
