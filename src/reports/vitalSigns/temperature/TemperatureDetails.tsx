import type { TemperatureUnitId } from '@/accounts/user/units'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { getTextColorByValue } from '@/tracking/vitalSigns/temperature/normalRange'
import { RowValue } from '../../components/ReportRow'
import { readFigure } from '../../figures'
import type { getTemperatureReportData } from '../../selectors'
import { ReadingsPage } from '../components/ReadingsPage'
import { TemperatureChart } from './TemperatureChart'
import { CriticalDays, TemperatureRange } from './TemperatureFigures'

type Props = {
  temperatureLogs: ReturnType<typeof getTemperatureReportData>
  selectedUnit: { id: TemperatureUnitId; name: string }
}

export function TemperatureDetails({ temperatureLogs, selectedUnit: { id: unit, name } }: Props) {
  const { allTemperatureLogs, convertedTemperatureLogs, above, below } = temperatureLogs
  const { minimumTemperature: lowest, maximumTemperature: highest } = temperatureLogs
  return (
    <ReadingsPage
      kind="temperature"
      logs={allTemperatureLogs}
      summary={
        <>
          {lowest !== null && highest !== null && (
            <TemperatureRange lowest={lowest} highest={highest} unit={unit} />
          )}
          <CriticalDays side="above" days={above} unit={unit} testID={`highTempDays-${above}`} />
          <CriticalDays side="below" days={below} unit={unit} />
          <TemperatureChart temperatureLogs={convertedTemperatureLogs} />
        </>
      }
      renderValue={({ data }) => {
        const value = readFigure(data.value)
        return (
          !Number.isNaN(value) && (
            <RowValue
              translationKey="app.logs.temperature.itemValue"
              options={{ value: convertTemperature(value, data.unit, unit), unit: name }}
              color={getTextColorByValue(value, data.unit, 'primary_purple')}
            />
          )
        )
      }}
    />
  )
}
