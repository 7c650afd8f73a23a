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
