import type { TemperatureUnitId } from '@/accounts/user/units'
import type { Figure } from '../../log/types'
import { temperatureDataMap } from './temperatureData'

const temperatureValidationData = {
  celsius: { min: 32, max: 45 },
  fahrenheit: { min: 89.6, max: 113 },
}

export function isPossibleTemperature(value: Figure, unit: TemperatureUnitId) {
  const { min, max } = temperatureValidationData[unit]
  return Number(value) >= min && Number(value) <= max
}

/** What the field holds once it was left. */
export const tidyTemperature = (value: Figure, unit: TemperatureUnitId) =>
  Number.isNaN(Number(value)) ? temperatureDataMap[unit].defaultValue : Number(value).toFixed(1)
