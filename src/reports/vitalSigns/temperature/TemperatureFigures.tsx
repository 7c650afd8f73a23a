import { temperatureUnitsMap } from '@/accounts/user/units'
import type { TemperatureUnitId } from '@/accounts/user/units'
import {
  getNormalTemperatureInterval,
  getTextColorByRange,
} from '@/tracking/vitalSigns/temperature/normalRange'
import { ReportRow, RowText, RowValue } from '../../components/ReportRow'
import { withOneDecimal } from './oneDecimal'

type RangeProps = { lowest: number; highest: number; unit: TemperatureUnitId }

export function TemperatureRange({ lowest, highest, unit }: RangeProps) {
  const [minimumTemperature, maximumTemperature] = [lowest, highest].map(withOneDecimal)
  return (
    <ReportRow
      label={<RowText translationKey="app.reports.temperature.range" />}
      testID={`temperatureRange-${minimumTemperature}-${maximumTemperature}`}
    >
      <RowValue
        translationKey="app.reports.temperature.rangeValues"
        options={{ minimumTemperature, maximumTemperature, unit: temperatureUnitsMap[unit].name }}
        color={getTextColorByRange(highest, lowest, unit)}
      />
    </ReportRow>
  )
}

type DaysProps = { side: 'above' | 'below'; days: number; unit: TemperatureUnitId; testID?: string }

/** On how many days a reading reached one of the limits of what is normal. */
export function CriticalDays({ side, days, unit, testID }: DaysProps) {
  const { min, max } = getNormalTemperatureInterval(unit)
  const limit = { value: side === 'above' ? max : min, unit: temperatureUnitsMap[unit].name }
  return (
    <ReportRow
      label={<RowText translationKey={`app.reports.temperature.${side}Critical`} options={limit} />}
      testID={testID}
    >
      <RowValue
        translationKey="app.reports.temperature.criticalValue"
        options={{ count: days, days }}
        color={days > 0 ? 'accent_redAlert' : 'primary_purple'}
      />
    </ReportRow>
  )
}
