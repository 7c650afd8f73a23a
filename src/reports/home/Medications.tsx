import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ReportCard } from '../components/ReportCard'
import { EmptyText, ReportRow, RowText, RowValue } from '../components/ReportRow'
import { NoLogs } from '../period/NoLogs'
import { getMedicationsReportData } from '../selectors'
import { adherenceRows } from './adherenceRows'

export function Medications() {
  const { isEmpty, ...figures } = useSelector(getMedicationsReportData)
  const rows = adherenceRows(figures)
  return (
    <ReportCard
      title="app.reports.medications.title"
      link={
        !isEmpty && {
          text: 'app.reports.medications.seeAll',
          onPress: () => globalNavigate(Route.ReportsMedicationsDetails),
          testID: 'seeAllSymptoms',
        }
      }
    >
      {rows.map(({ name, value }) => (
        <ReportRow
          key={name}
          label={<RowText translationKey={`app.reports.medications.${name}`} />}
        >
          <RowValue verbatim={value} />
        </ReportRow>
      ))}
      {isEmpty && (
        <NoLogs list="medicationAdherence" translationKey="app.reports.medications.empty" />
      )}
      {!isEmpty && rows.length === 0 && <EmptyText translationKey="app.general.errors.notLoaded" />}
    </ReportCard>
  )
}
