import { temperatureUnitsMap } from '@/accounts/user/units'
import type { TemperatureUnitId } from '@/accounts/user/units'
import type { Figure } from '../../log/types'
import { celsiusToFahrenheit } from './conversion'
import { getNormalTemperatureInterval } from './normalRange'

const USUAL_CELSIUS = 37

function dataOf(id: TemperatureUnitId, defaultValue: Figure) {
  const { min, max } = getNormalTemperatureInterval(id)
  return {
    ...temperatureUnitsMap[id],
    defaultValue,
    bottomDangerousLine: min,
    topDangerousLine: max,
  }
}

/** Each unit with the value that a new reading starts from, and its two lines of danger. */
export const temperatureDataMap = {
  celsius: dataOf('celsius', USUAL_CELSIUS),
  fahrenheit: dataOf('fahrenheit', celsiusToFahrenheit(USUAL_CELSIUS)),
}

/** A unit that the app does not know counts as Celsius. */
export const isLowTemperature = (value: Figure | undefined, unit?: string) =>
  Number(value) <= temperatureDataMap[unit === 'fahrenheit' ? unit : 'celsius'].bottomDangerousLine
