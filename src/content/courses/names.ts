import { I18n } from '@/i18n/I18n'
import type { Course } from './types'

export const SLEEP_COURSE = 'SLEEP-COURSE'

export const nameOf = (course?: Course) =>
  course?.name || I18n.t(`app.courses.names.${course?.id === SLEEP_COURSE ? 'sleep' : 'other'}`)
