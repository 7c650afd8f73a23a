import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { PlainRoute } from '@/core/navigation/types'
import { useDropScreenBeneath } from '@/core/navigation/useDropScreenBeneath'
import type { TranslationKey } from '@/i18n/types'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { getSelectedLogDate } from '../../log/selectors'
import type { LogEntry } from '../../log/types'
import { useLogDeletion } from '../../log/useLogDeletion'
import { DayList } from './DayList'
import type { DayListTexts } from './DayList'
import type { RowProps } from './ReadingRow'

type Props = {
  texts: DayListTexts
  deleteDescription: TranslationKey
  logs: LogEntry[]
  Row: ComponentType<RowProps>
  formRoute: PlainRoute
}

/** The logs of one vital sign on the selected day, with the ways to add and to delete one. */
export function DayListContainer({ texts, deleteDescription, logs, Row, formRoute }: Props) {
  useDropScreenBeneath(formRoute)
  const { askToDelete, question } = useLogDeletion()

  return (
    <>
      <DayList
        day={useSelector(getSelectedLogDate)}
        onBack={() => globalNavigate(Route.Track)}
        onLog={() => globalNavigate(formRoute)}
        texts={texts}
      >
        {logs.map((log) => (
          <Row key={log.logId} log={log} onDelete={() => askToDelete(log)} />
        ))}
      </DayList>
      <ConfirmModal
        {...question}
        cancelText={`${texts}.keepLog`}
        confirmText={`${texts}.deleteButton`}
        description={deleteDescription}
        title={`${texts}.deleteTitle`}
      />
    </>
  )
}
