import type { TimedNotification } from '@/platform/localNotifications/types'
import { substituteDeeplinkPrefix } from '../links/linkForms'
import type { NotificationScheduleItem } from '../types'

const MAX_NOTIFICATION_AMOUNT_IOS = 64
const MAX_NOTIFICATION_AMOUNT_ANDROID = 50

const getMaxNotificationsAmount = (os: string) =>
  os === 'android' ? MAX_NOTIFICATION_AMOUNT_ANDROID : MAX_NOTIFICATION_AMOUNT_IOS

/** What a reminder is about. */
export function itemOf({ links }: NotificationScheduleItem) {
  const [id, type = ''] = links.taken.split('/').reverse()
  return { type, id }
}

function toNotification(reminder: NotificationScheduleItem): TimedNotification {
  const { date, message, links } = reminder
  const { type, id } = itemOf(reminder)
  return {
    // One item may have many reminders, and a dose may have the id of an appointment.
    id: [type, id, date].join('-'),
    body: message,
    timestamp: Date.parse(date),
    data: { deepLink: substituteDeeplinkPrefix(links.default), itemId: id, eventType: type },
  }
}

const ID = /^((\w+)-.*)-(\d{4}-\d\d-\d\dT.*)$/

/** What the phone still tells of a reminder once it is on show. */
export function readReminderId(reminderId: string) {
  const [, itemKey = '', type = '', date = ''] = ID.exec(reminderId) ?? []
  return { itemKey, type, date }
}

/** The first reminders to come, as many as the phone holds. */
export const nextReminders = (schedule: NotificationScheduleItem[], now: number, os: string) =>
  schedule
    .map(toNotification)
    .filter(({ timestamp }) => timestamp >= now)
    .slice(0, getMaxNotificationsAmount(os) - 1)
