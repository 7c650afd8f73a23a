import { createAction } from '@reduxjs/toolkit'

import type { NotificationPress } from '@/platform/localNotifications/types'
import type { NotificationScheduleItem } from '../types'

/** Fetches the reminders and plans them anew, where they are permitted. */
export const getPushNotificationsSchedule = createAction('GET_PUSH_NOTIFICATIONS_SCHEDULE')
/** Ends the run that is still handing reminders to the phone. */
export const endReminderPlanning = createAction('END_REMINDER_PLANNING')
/** The known reminders without those of doses that were logged. */
export const remindersLeft = createAction<NotificationScheduleItem[]>('REMINDERS_LEFT')
export const reminderPressed = createAction<NotificationPress>('REMINDER_PRESSED')
