import { delay, race, take } from 'redux-saga/effects'

import { call, put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { device } from '@/platform/device'
import { localNotifications } from '@/platform/localNotifications'
import type { TimedNotification } from '@/platform/localNotifications/types'
import type { NotificationScheduleItem } from '../types'
import { endReminderPlanning } from './actions'
import { nextReminders } from './nextReminders'

const TRIES = 3
const PAUSE = 100

/** A phone may drop a notification without a word, so its own list decides. */
async function isPending({ id }: TimedNotification) {
  const ids = await localNotifications.getPendingIds().catch((): string[] => [])
  return ids.includes(id)
}

function* createConfirmed(reminder: TimedNotification): Steps {
  for (let tried = 0; tried < TRIES; tried += 1) {
    if (reminder.timestamp < Date.now()) return
    yield* call(() => localNotifications.schedule(reminder).catch(() => {}))
    yield delay(PAUSE)
    if (yield* call(isPending, reminder)) return
  }
  const tags = { eventType: reminder.data.eventType }
  crashReporting.captureMessage('The phone did not take a reminder', { level: 'warning', tags })
}

function* createNotifications(schedule: NotificationScheduleItem[]): Steps {
  if (schedule.length > 0 && !(yield* call(localNotifications.canSetExactAlarms))) {
    return yield* put(setCurrentModal('ANDROID_EXACT_ALARM_MODAL'))
  }
  yield* call(localNotifications.cancelAll)
  // They may have been turned off while the phone was busy.
  if (!(yield* select(getPushNotificationsPermissionBoolean))) return
  for (const reminder of nextReminders(schedule, Date.now(), device.os)) {
    yield* createConfirmed(reminder)
  }
}

/** Leaves the phone with the next reminders of a schedule and no others. It takes seconds. */
export function* planReminders(schedule: NotificationScheduleItem[]): Steps {
  yield* put(endReminderPlanning())
  yield race([take(endReminderPlanning.match), createNotifications(schedule)])
}

export function* cancelAllReminders(): Steps {
  yield* put(endReminderPlanning())
  yield* call(localNotifications.cancelAll)
}
