import { View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import { DayPage } from '../../log/components/DayPage'
import type { LogEntry } from '../../log/types'
import { FeelingItem } from '../components/FeelingItem'

type Props = {
  day: CalendarDate
  feelings: LogEntry[]
  onDelete: (log: LogEntry) => void
  onLog: () => void
}

/** The feelings of one day. */
export const LogFeeling = ({ day, feelings, onDelete, onLog }: Props) => (
  <DayPage
    addButton={{ title: I18n.t('app.logs.logFeeling.logButton'), onPress: onLog }}
    day={day}
    texts="app.logs.logFeeling"
  >
    <View role="list">
      {feelings.map((log, index) => (
        <FeelingItem key={log.logId} index={index} log={log} onDelete={onDelete} />
      ))}
    </View>
  </DayPage>
)
