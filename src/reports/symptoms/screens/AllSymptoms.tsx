import { useSelector } from 'react-redux'

import { formatPaddedDate } from '@/core/time/formats'
import { BackToReports } from '../../components/BackToReports'
import { DetailsPage } from '../../details/DetailsPage'
import { PeriodText } from '../../details/PeriodText'
import { getWorstSymptoms } from '../../selectors'
import { SymptomRow } from '../components/SymptomRow'
import { useOpenSymptom } from '../components/useOpenSymptom'

export function AllSymptoms() {
  const openSymptom = useOpenSymptom()
  return (
    <DetailsPage
      header={<PeriodText text="app.reports.allSymptoms.title" format={formatPaddedDate} />}
      rows={useSelector(getWorstSymptoms)}
      keyOf={({ log }) => log.identifier}
      renderRow={(symptom) => <SymptomRow symptom={symptom} onPress={() => openSymptom(symptom)} />}
      empty={{ text: 'app.reports.worstSymptoms.empty', list: 'symptoms' }}
      below={<BackToReports title="app.reports.allSymptoms.back" />}
      testID="symptomListContainer"
    />
  )
}
