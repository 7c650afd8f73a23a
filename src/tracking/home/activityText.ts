import { I18n } from '@/i18n/I18n'

/** "1K", "1.5K"; a figure that only rounds up to the next thousand keeps its ".0". */
function inThousands(steps: number) {
  const whole = Math.floor(steps / 1000)
  const text = (steps / 1000).toFixed(1)
  return text === `${whole}.0` ? String(whole) : text
}

const stepsText = (count: number) =>
  count < 1000
    ? I18n.t('app.logs.log.categories.activities.data.steps.smallAmount', { count })
    : I18n.t('app.logs.log.categories.activities.data.steps.bigAmount', {
        formattedCount: inThousands(count),
      })

/** "1.5K steps, 2 activities"; empty when there are neither. */
export const activityText = (steps: number | undefined, activities: number) =>
  [
    !!steps && stepsText(steps),
    activities > 0 &&
      I18n.t('app.logs.log.categories.activities.data.activities', { count: activities }),
  ]
    .filter(Boolean)
    .join(', ')
