import type { ComponentType } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import type { PlainRoute } from '@/core/navigation/types'
import { useDropScreenBeneath } from '@/core/navigation/useDropScreenBeneath'
import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { DayPage } from '../../log/components/DayPage'
import { getShownLogDate } from '../../log/selectors'
import type { LogEntry, VitalSignTexts } from '../../log/types'
import { useLogDeletion } from '../../log/useLogDeletion'
import type { RowProps } from './ReadingRow'

type Props = {
  texts: VitalSignTexts
  deleteDescription: TranslationKey
  logs: LogEntry[]
  Row: ComponentType<RowProps>
  formRoute: PlainRoute
}

/** The logs of one vital sign on the selected day, with the ways to add and to delete one. */
export function DayListContainer({ texts, deleteDescription, logs, Row, formRoute }: Props) {
  useDropScreenBeneath(formRoute)
  const { askToDelete, question } = useLogDeletion(texts, deleteDescription)

  return (
    <>
      <DayPage
        addButton={{
          title: I18n.t(`${texts}.logButton`),
          onPress: () => globalNavigate(formRoute),
        }}
        day={useSelector(getShownLogDate)}
        texts={texts}
      >
        <View role="list">
          {logs.map((log) => (
            <Row key={log.logId} log={log} onDelete={() => askToDelete(log)} />
          ))}
        </View>
      </DayPage>
      <ConfirmModal {...question} />
    </>
  )
}
