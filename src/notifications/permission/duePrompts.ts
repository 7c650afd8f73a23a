import type { Permission, PermissionState } from '@/core/permissions/types'
import { elapsed } from '@/core/time/elapsed'

/** In whole hours, which must be exceeded. */
const COOL_DOWN_NOTIFICATION_REMINDER_MODAL = 24

export type PromptFacts = {
  push: PermissionState
  /** When the push prompt was last shown. */
  lastSeen: string | false
  battery: PermissionState
  isAndroid: boolean
  isTestBuild: boolean
}

const hasCooledDown = (lastSeen: string | false, now: number) =>
  !lastSeen || elapsed('hour', lastSeen, now) > COOL_DOWN_NOTIFICATION_REMINDER_MODAL

/** What is asked once the user has added something to be reminded of. */
export function duePrompts(facts: PromptFacts, now: number): Permission[] {
  const lacksPush = !facts.isTestBuild && facts.push !== 'GRANTED'
  if (lacksPush && hasCooledDown(facts.lastSeen, now)) return ['PUSH_NOTIFICATIONS']

  const prompts: Permission[] = []
  if (lacksPush && facts.push !== 'DECLINED') prompts.push('PUSH_NOTIFICATIONS')
  if (facts.isAndroid && facts.battery !== 'GRANTED') prompts.push('BATTERY_OPTIMISATION')
  return prompts
}
