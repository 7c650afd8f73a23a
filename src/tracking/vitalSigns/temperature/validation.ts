import type { TemperatureUnitId } from '@/accounts/user/units'
import { isShortNumber } from '@/ui/numberPicker/isShortNumber'
import type { Figure } from '../../log/types'

const temperatureValidationData = {
  celsius: { min: 32, max: 45 },
  fahrenheit: { min: 89.6, max: 113 },
}

export function isPossibleTemperature(value: Figure, unit: TemperatureUnitId) {
  const { min, max } = temperatureValidationData[unit]
  return isShortNumber(value) && Number(value) >= min && Number(value) <= max
}

/** What the field holds once it was left. */
export const tidyTemperature = (value: Figure) =>
  isShortNumber(value) ? Number(value).toFixed(1) : value
