import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { ListPage } from '../../log/components/ListPage'
import { formatFullDate } from '../../log/logDates'
import type { LogEntry } from '../../log/types'
import { FeelingItem } from '../components/FeelingItem'

type Props = {
  day: CalendarDate
  feelings: LogEntry[]
  onDelete: (log: LogEntry) => void
  onLog: () => void
  onBack: () => void
}

/** The feelings of one day. */
export const LogFeeling = ({ day, feelings, onDelete, onLog, onBack }: Props) => (
  <ListPage
    title={`app.logs.logFeeling.title.${isDateCurrent(day) ? 'today' : 'otherDay'}`}
    subtitle={formatFullDate(day)}
    footer={
      <>
        <PrimaryButton onPress={onLog} title="app.logs.logFeeling.logButton" />
        <TextLink onPress={onBack} title="app.logs.logFeeling.back" />
      </>
    }
  >
    {feelings.map((log, index) => (
      <FeelingItem key={log.logId} index={index} log={log} onDelete={onDelete} />
    ))}
  </ListPage>
)
