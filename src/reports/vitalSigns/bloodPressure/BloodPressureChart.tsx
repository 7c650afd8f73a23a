import { useMemo } from 'react'

import type { LogEntry } from '@/tracking/log/types'
import { ChartFrame } from '../../charts/components/ChartFrame'
import { bloodPressureChart } from './chart'

export function BloodPressureChart({ bloodPressureLogs }: { bloodPressureLogs: LogEntry[] }) {
  const chart = useMemo(() => bloodPressureChart(bloodPressureLogs), [bloodPressureLogs])
  return chart && <ChartFrame chart={chart} name="app.reports.bloodPressure.title" />
}
