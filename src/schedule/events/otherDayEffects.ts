import { select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { formatCalendarDate } from '@/core/time/dates'
import { formatDayOfYear } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { ShowToast } from '@/ui/toast/showToast'
import { keyOf } from './kinds'
import { getScheduleEvents, getSelectedScheduleDate } from './selectors'

/**
 * A reminder of last evening opens its dose over today's list, where tonight's stays open: without a
 * word, the log would seem lost, and tonight's dose be logged in its place.
 */
export function* confirmOnOtherDay(loggedKeys: string[]): Steps {
  const item = (yield* select(getScheduleEvents)).find((one) => loggedKeys.includes(keyOf(one)))
  const day = item && formatCalendarDate(item.timestamp)
  if (!day || day === (yield* select(getSelectedScheduleDate))) return
  const date = formatDayOfYear(day)
  ShowToast('SUCCESS_CUSTOM', I18n.t('app.mycare.schedule.header.previous', { date }))
}
