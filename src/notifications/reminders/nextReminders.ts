import type { TimedNotification } from '@/platform/localNotifications/types'
import { substituteDeeplinkPrefix } from '../links/linkForms'
import type { NotificationScheduleItem } from '../types'

const MAX_NOTIFICATION_AMOUNT_IOS = 64
const MAX_NOTIFICATION_AMOUNT_ANDROID = 50

const getMaxNotificationsAmount = (os: string) =>
  os === 'android' ? MAX_NOTIFICATION_AMOUNT_ANDROID : MAX_NOTIFICATION_AMOUNT_IOS

function parseDeepLink(link: string) {
  const [id, type = ''] = link.split('/').reverse()
  return { type, id }
}

function toNotification({ date, message, links }: NotificationScheduleItem): TimedNotification {
  const { type, id } = parseDeepLink(links.taken)
  return {
    // One item may have many reminders, and a dose may bear the id of an appointment.
    id: [type, id, date].join('-'),
    body: message,
    timestamp: Date.parse(date),
    data: { deepLink: substituteDeeplinkPrefix(links.default), itemId: id, eventType: type },
  }
}

/** The first reminders to come, as many as the phone holds. */
export const nextReminders = (schedule: NotificationScheduleItem[], now: number, os: string) =>
  schedule
    .map(toNotification)
    .filter(({ timestamp }) => timestamp >= now)
    .slice(0, getMaxNotificationsAmount(os) - 1)
