import type { ModalId } from '../modals/modalIds'
import type { Permission } from './types'

export const permissionsModalsScheme: Record<Permission, ModalId | null> = {
  HEALTH_KIT: 'HEALTH_KIT_PERMISSION_MODAL',
  PUSH_NOTIFICATIONS: 'PUSH_NOTIFICATIONS_PERMISSION_MODAL',
  BATTERY_OPTIMISATION: 'BATTERY_MANAGEMENT_MODAL',
  NONE: null,
}
