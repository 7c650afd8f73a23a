import type { AppColor } from '@/ui/theme/colors'
import type { Figure } from '../../log/types'

/** A reading on either end is no longer normal. */
export const getNormalTemperatureInterval = (unit?: string) =>
  unit === 'fahrenheit' ? { min: 96.8, max: 99.5 } : { min: 36, max: 37.5 }

export function isNormalTemperature(value: Figure, unit?: string) {
  const { min, max } = getNormalTemperatureInterval(unit)
  return Number(value) > min && Number(value) < max
}

export const getTextColorByValue = (
  value: Figure,
  unit?: string,
  normalColor: AppColor = 'primary_plum',
): AppColor => (isNormalTemperature(value, unit) ? normalColor : 'accent_redAlert')

export const getTextColorByRange = (highest: Figure, lowest: Figure, unit?: string): AppColor =>
  isNormalTemperature(highest, unit) && isNormalTemperature(lowest, unit)
    ? 'primary_purple'
    : 'accent_redAlert'
