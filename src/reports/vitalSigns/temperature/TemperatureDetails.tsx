import type { TemperatureUnitId } from '@/accounts/user/units'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { getTextColorByValue } from '@/tracking/vitalSigns/temperature/normalRange'
import { RowValue } from '../../components/ReportRow'
import type { getTemperatureReportData } from '../../selectors'
import { ReadingsPage } from '../components/ReadingsPage'
import { TemperatureChart } from './TemperatureChart'
import { CriticalDays, TemperatureRange } from './TemperatureFigures'

type Props = {
  temperatureLogs: ReturnType<typeof getTemperatureReportData>
  selectedUnit: { id: TemperatureUnitId; name: string }
}

export function TemperatureDetails({ temperatureLogs, selectedUnit: { id: unit, name } }: Props) {
  const { allTemperatureLogs, above, below } = temperatureLogs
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
          <TemperatureChart temperatureLogs={allTemperatureLogs} />
        </>
      }
      renderValue={({ data }) =>
        data?.value !== undefined && (
          <RowValue
            translationKey="app.logs.temperature.itemValue"
            options={{ value: convertTemperature(data.value, data.unit, unit), unit: name }}
            color={getTextColorByValue(data.value, data.unit, 'primary_purple')}
          />
        )
      }
    />
  )
}
