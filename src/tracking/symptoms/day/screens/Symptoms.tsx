import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { DayPage } from '../../../log/components/DayPage'
import type { LogEntry } from '../../../log/types'
import { LoggedSymptomItem } from '../components/LoggedSymptomItem'
import { SymptomsAdvice } from '../components/SymptomsAdvice'

type Props = {
  day: CalendarDate
  loggedSymptoms: LogEntry[]
  onSymptomPress: (log: LogEntry) => void
  onAdd: () => void
}

/** The symptoms of one day. */
export const Symptoms = ({ day, loggedSymptoms, onSymptomPress, onAdd }: Props) => (
  <DayPage
    addButton={{ title: I18n.t('app.logs.symptomsLogsList.add'), onPress: onAdd }}
    day={day}
    hasHeading={loggedSymptoms.length > 0}
    texts="app.logs.symptomsLogsList"
  >
    {loggedSymptoms.length === 0 && <SymptomsAdvice />}
    {loggedSymptoms.map((symptom) => (
      <LoggedSymptomItem key={symptom.logId} onPress={onSymptomPress} symptom={symptom} />
    ))}
  </DayPage>
)
