import type { NativeStore } from '@/platform/healthStore/nativeStore'

/** The kinds of prompt that the app shows before it asks the phone for a permission. */
export type Permission = 'HEALTH_KIT' | 'PUSH_NOTIFICATIONS' | 'BATTERY_OPTIMISATION' | 'NONE'

/** POSTPONED: the user closed the prompt once without deciding. */
export type PermissionState = 'NOT_SET' | 'POSTPONED' | 'READY_TO_DECLINE' | 'GRANTED' | 'DECLINED'

/** The apps that can count the user's steps. */
export type HealthApp = NativeStore | 'fitbit'

type Known = { permissionState: PermissionState }

export type PermissionsState = {
  afterSignUpFlow: boolean
  shouldAskForPermissions: boolean
  /** The prompts still to show, the next one first. */
  permissionsToAskFor: Permission[]
  healthApps: Partial<Record<HealthApp, Partial<Known>>>
  /** From when Fitbit's code is sent to the backend until that request ends. */
  isAuthenticatingFitBit: boolean
  /** When the prompt was last shown, as an ISO text; false before the first time. */
  notifications: Known & { modalReminderLastSeen: string | false }
  batteryOptimisation: Known
}

export type WithPermissions = { permissions: PermissionsState }
