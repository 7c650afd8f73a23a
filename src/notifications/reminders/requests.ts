import { date, listOf, or, orEmpty, record, text } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { NotificationScheduleItem } from '../types'

export const aReminder = record<NotificationScheduleItem>({
  date,
  message: orEmpty(text),
  links: or(record({ taken: orEmpty(text), default: orEmpty(text) }), { taken: '', default: '' }),
})

export const getPushNotificationsScheduleRequest = defineRequest<void, NotificationScheduleItem[]>(
  'GET_PUSH_NOTIFICATIONS_SCHEDULE_REQUEST',
  () => ({
    method: 'get',
    url: api`api/v1/current/notifications?types=medications,appointments,questionnaires,custom-questionnaires,reminders`,
  }),
  { reads: listOf(aReminder) },
)
