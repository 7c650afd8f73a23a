import { useMemo } from 'react'
import { useSelector } from 'react-redux'

import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import type { LogEntry } from '@/tracking/log/types'
import { ChartFrame } from '../../charts/components/ChartFrame'
import { temperatureChart } from './chart'

export function TemperatureChart({ temperatureLogs }: { temperatureLogs: LogEntry[] }) {
  const unit = useSelector(getSelectedTemperatureUnit).id
  const chart = useMemo(() => temperatureChart(temperatureLogs, unit), [temperatureLogs, unit])
  return chart && <ChartFrame chart={chart} name="app.reports.temperature.title" />
}
