import { useMemo } from 'react'
import type { ReactNode } from 'react'
import { useSelector } from 'react-redux'

import { formatTime } from '@/core/time/dates'
import { formatShortDate } from '@/core/time/formats'
import { readLogTime } from '@/core/time/logTime'
import { getSelectedTerritory } from '@/i18n/selectors'
import { earliestFirst } from '@/tracking/log/lists'
import type { LogEntry } from '@/tracking/log/types'
import { BackToReports } from '../../components/BackToReports'
import { ReportRow, RowText } from '../../components/ReportRow'
import { DetailsPage } from '../../details/DetailsPage'
import { PeriodText } from '../../details/PeriodText'

type Props = {
  kind: 'temperature' | 'weight' | 'bloodPressure'
  logs: LogEntry[]
  /** Shown only when there are logs. */
  summary: ReactNode
  renderValue: (log: LogEntry) => ReactNode
  testIDOf?: (log: LogEntry) => string
}

/** Every reading of one vital sign in the period, in the order of its chart. */
export function ReadingsPage({ kind, logs, summary, renderValue, testIDOf }: Props) {
  const territory = useSelector(getSelectedTerritory)
  const rows = useMemo(() => earliestFirst(logs), [logs])

  function renderRow(log: LogEntry) {
    const time = readLogTime(log.date)
    return (
      <ReportRow
        testID={testIDOf?.(log)}
        label={
          <>
            <RowText verbatim={formatShortDate(time, territory)} />
            <RowText verbatim={formatTime(time)} />
          </>
        }
      >
        {renderValue(log)}
      </ReportRow>
    )
  }

  return (
    <DetailsPage
      header={<PeriodText text={`app.reports.${kind}Details.title_html`} />}
      summary={rows.length > 0 && summary}
      rows={rows}
      keyOf={({ logId }) => logId}
      renderRow={renderRow}
      empty={{ text: `app.reports.${kind}Details.empty`, list: `${kind}s` }}
      below={<BackToReports title={`app.reports.${kind}Details.back`} />}
    />
  )
}
