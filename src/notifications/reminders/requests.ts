import { defineRequest } from '@/core/requests/defineRequest'
import { numbered } from '@/core/requests/numbered'
import type { Numbered } from '@/core/requests/numbered'
import { api } from '@/core/requests/url'
import type { NotificationScheduleItem } from '../types'

export const getPushNotificationsScheduleRequest = numbered(
  defineRequest<Numbered, NotificationScheduleItem[]>(
    'GET_PUSH_NOTIFICATIONS_SCHEDULE_REQUEST',
    () => ({
      method: 'get',
      url: api`api/v1/current/notifications?types=medications,appointments,questionnaires,custom-questionnaires,reminders`,
    }),
    { isSound: Array.isArray },
  ),
)
