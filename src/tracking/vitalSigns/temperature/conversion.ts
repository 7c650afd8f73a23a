import type { TemperatureUnitId } from '@/accounts/user/units'
import { isShortNumber } from '@/ui/numberPicker/isShortNumber'
import type { Figure } from '../../log/types'

export const celsiusToFahrenheit = (value: Figure) => ((Number(value) * 9) / 5 + 32).toFixed(1)
const fahrenheitToCelsius = (value: Figure) => (((Number(value) - 32) * 5) / 9).toFixed(1)

/** What stands in a field after a change of its unit. What is no reading yet stays as it is. */
export const retypedTemperature = (
  typed: Figure,
  from: TemperatureUnitId,
  to: TemperatureUnitId,
) => (typed !== '' && isShortNumber(typed) ? convertTemperature(typed, from, to) : typed)

/**
 * A text with one decimal. An account without units has stored readings without one, which were typed
 * in Celsius; a value in a unit that the app does not know stays as it is.
 */
export function convertTemperature(value: Figure, from = 'celsius', to?: string): Figure {
  if (from !== 'celsius' && from !== 'fahrenheit') return value
  if (from === 'celsius' && to === 'fahrenheit') return celsiusToFahrenheit(value)
  if (from === 'fahrenheit' && to === 'celsius') return fahrenheitToCelsius(value)
  return Number(value).toFixed(1)
}
