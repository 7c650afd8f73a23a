export const temperatureUnitsIds = { celsius: 'celsius', fahrenheit: 'fahrenheit' } as const
export type TemperatureUnitId = keyof typeof temperatureUnitsIds

export const temperatureUnitsMap = {
  celsius: { id: 'celsius', fullName: 'Celsius (°C)', name: '°C' },
  fahrenheit: { id: 'fahrenheit', fullName: 'Fahrenheit (°F)', name: '°F' },
} as const

export const weightUnitsIds = { kg: 'kilograms', lbs: 'pounds', st_lbs: 'stones' } as const
export type WeightUnitId = (typeof weightUnitsIds)[keyof typeof weightUnitsIds]

export const weightUnitsMap = {
  kilograms: { id: 'kilograms', fullName: 'Kilograms (kg)', name: 'kg' },
  stones: {
    id: 'stones',
    fullName: 'Stones (st, lbs)',
    name: 'st, lbs',
    unit1: 'st',
    unit2: 'lbs',
    fullUnit1: 'Stones',
  },
  pounds: { id: 'pounds', fullName: 'Pounds (lbs)', name: 'lbs' },
} as const

/** The units in the order in which the settings offer them. */
export const temperatureUnitsList = Object.values(temperatureUnitsMap)
export const weightUnitsList = Object.values(weightUnitsMap)

export type Units = { temperatureUnit: TemperatureUnitId; weightUnit: WeightUnitId }

/** The units that people of a territory are used to. */
export const defaultUnitsOf = (territory?: string | null): Units =>
  territory === 'US'
    ? { temperatureUnit: 'fahrenheit', weightUnit: 'pounds' }
    : { temperatureUnit: 'celsius', weightUnit: 'kilograms' }
