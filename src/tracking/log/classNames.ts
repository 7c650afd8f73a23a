import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import type { DailyLogClass } from './types'

/** What the daily log calls each class. */
export const logClassNames: Record<DailyLogClass, TranslationKey> = {
  SYMPTOMS: 'app.logs.log.categories.symptoms.label',
  TEMPERATURE: 'app.logs.log.categories.temperature.label',
  FEELING: 'app.logs.log.categories.feeling.label',
  ACTIVITY: 'app.logs.log.categories.activities.title',
  WEIGHT: 'app.logs.log.categories.weight.label',
  SLEEP: 'app.logs.log.categories.sleep.label',
  BLOOD_PRESSURE: 'app.logs.log.categories.bloodPressure.label',
}

/** What the icon tells the eye beside a log, unless that names itself, as "2 symptoms" does. */
export const nameBesideLog = (logClass: DailyLogClass) =>
  logClass === 'SYMPTOMS' || logClass === 'ACTIVITY' ? undefined : I18n.t(logClassNames[logClass])
