import isAlike from 'fast-deep-equal'
import { delay, race } from 'redux-saga/effects'

import { call, put, select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { device } from '@/platform/device'
import { localNotifications } from '@/platform/localNotifications'
import type { TimedNotification } from '@/platform/localNotifications/types'
import { getDaysToldBy, getScheduleEvents } from '@/schedule/events/selectors'
import type { NotificationScheduleItem } from '../types'
import { endReminderPlanning } from './actions'
import { nextReminders } from './nextReminders'
import { isStillTrue } from './shownReminders'

const TRIES = 3
const PAUSE = 100

/** By its id, each reminder that the phone has accepted since the app was started. */
const accepted = new Map<string, TimedNotification>()

const pendingIds = () => localNotifications.getPendingIds().catch((): string[] => [])

/** A phone may drop a notification without a word, so its own list decides. */
async function handOver(reminder: TimedNotification) {
  try {
    await localNotifications.schedule(reminder)
  } catch {
    return false
  }
  const isAccepted = (await pendingIds()).includes(reminder.id)
  if (isAccepted) accepted.set(reminder.id, reminder)
  return isAccepted
}

function* createConfirmed(reminder: TimedNotification): Steps {
  for (let tried = 0; tried < TRIES; tried += 1) {
    if (tried > 0) yield delay(PAUSE)
    if (reminder.timestamp < Date.now() || (yield* call(handOver, reminder))) return
  }
  const tags = { eventType: reminder.data.eventType }
  crashReporting.captureMessage('The phone did not take a reminder', { level: 'warning', tags })
}

/**
 * The missing ones first, then those that the phone lists in other words, or from before the app was
 * started: Android goes on listing the alarms that it dropped when the app was stopped by force.
 */
async function findOnesToHandOver(reminders: TimedNotification[]) {
  const ids = await pendingIds()
  const isMissing = ({ id }: TimedNotification) => !ids.includes(id)
  const isOutdated = (one: TimedNotification) => !isAlike(accepted.get(one.id), one)
  const missing = reminders.filter(isMissing)
  return [...missing, ...reminders.filter((one) => !isMissing(one) && isOutdated(one))]
}

function* createNotifications(schedule: NotificationScheduleItem[]): Steps {
  if (schedule.length > 0 && !(yield* call(localNotifications.canSetExactAlarms))) {
    return yield* put(setCurrentModal('ANDROID_EXACT_ALARM_MODAL'))
  }
  const reminders = nextReminders(schedule, Date.now(), device.os)
  // Reminders that are still wanted stay planned: the app may be closed at any moment.
  const wantedIds = reminders.map(({ id }) => id)
  yield* call(localNotifications.cancelPlannedBut, wantedIds)
  // They may have been turned off while the phone was busy.
  if (!(yield* select(getPushNotificationsPermissionBoolean))) return
  for (const reminder of yield* call(findOnesToHandOver, reminders)) {
    yield* createConfirmed(reminder)
  }
}

/** Leaves the phone with the next reminders of a schedule and no others. */
export function* planReminders(schedule: NotificationScheduleItem[]): Steps {
  yield* put(endReminderPlanning())
  yield race([takeFirst(endReminderPlanning), createNotifications(schedule)])
}

/** Follows a log that was made here, or the answer to a fetch of the schedule. */
export function* clearShownReminders(run?: number): Steps {
  const events = yield* select(getScheduleEvents)
  const toldDays = yield* select(getDaysToldBy(run))
  yield* call(localNotifications.cancelShownBut, (id) =>
    isStillTrue(id, { events, toldDays }, new Date()),
  )
}

export function* cancelAllReminders(): Steps {
  yield* put(endReminderPlanning())
  yield* call(localNotifications.cancelAll)
}
