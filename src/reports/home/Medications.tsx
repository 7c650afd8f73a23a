import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ReportCard } from '../components/ReportCard'
import { EmptyText, ReportRow, RowText, RowValue } from '../components/ReportRow'
import { getMedicationsReportData } from '../selectors'
import { adherenceRows } from './adherenceRows'

export function Medications() {
  const { isEmpty, ...figures } = useSelector(getMedicationsReportData)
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
      {adherenceRows(figures).map(({ name, value }) => (
        <ReportRow
          key={name}
          label={<RowText translationKey={`app.reports.medications.${name}`} />}
        >
          <RowValue verbatim={value} />
        </ReportRow>
      ))}
      {isEmpty && <EmptyText translationKey="app.reports.medications.empty" />}
    </ReportCard>
  )
}
