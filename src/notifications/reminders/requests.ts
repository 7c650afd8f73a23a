import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { NotificationScheduleItem } from '../types'

export const getPushNotificationsScheduleRequest = defineRequest<void, NotificationScheduleItem[]>(
  'GET_PUSH_NOTIFICATIONS_SCHEDULE_REQUEST',
  () => ({
    method: 'get',
    url: api`api/v1/current/notifications?types=medications,appointments,questionnaires,custom-questionnaires,reminders`,
  }),
  { isSound: Array.isArray },
)
