import { useSelector } from 'react-redux'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { getShownSteps } from './shownSteps'

/** The steps of the selected day, and the line that says where they come from. */
export function useMaxStepsData() {
  useLocale()
  const { steps, provider } = useSelector(getShownSteps)
  const title = provider
    ? I18n.t('app.logs.log.categories.activities.stepsConnected', { provider })
    : I18n.t('app.logs.log.categories.activities.stepsNotConnected')
  return { steps, title }
}
