import { formatTime, isDateCurrent } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { formatDayAndMonth, onOneLine } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'

/** "today", or "on 16 Jun" */
export const dayInWords = (time: DateLike) =>
  isDateCurrent(time)
    ? I18n.t('app.mycare.logMedicationModal.time.today')
    : I18n.t('app.mycare.logMedicationModal.time.onDay', { date: formatDayAndMonth(time) })

/** "08:05", or "08:05 on 16 Jun": a modal may have been open since another day. */
export const timeInWords = (time: DateLike) =>
  isDateCurrent(time) ? formatTime(time) : `${formatTime(time)} ${onOneLine(dayInWords(time))}`
