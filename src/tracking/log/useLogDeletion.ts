import { useState } from 'react'
import { useDispatch } from 'react-redux'

import type { TranslationKey } from '@/i18n/types'
import { deleteLogRequest } from './requests'
import type { DayListTexts, LogEntry } from './types'

/** Deleting a log from a list: how a row asks for it, and what the `ConfirmModal` takes. */
export function useLogDeletion(texts: DayListTexts, description: TranslationKey) {
  const dispatch = useDispatch()
  const [isModalVisible, setIsModalVisible] = useState(false)
  // Outlasts the question, which names it while it fades.
  const [log, setLog] = useState<LogEntry>()

  const askToDelete = (chosen: LogEntry) => {
    setLog(chosen)
    setIsModalVisible(true)
  }
  const onCancel = () => setIsModalVisible(false)
  const onConfirm = () => {
    if (log) dispatch(deleteLogRequest({ logId: log.logId }))
    setIsModalVisible(false)
  }

  const question = {
    title: `${texts}.deleteTitle`,
    description,
    options: { log: log?.logTypeName ?? '' },
    confirmText: `${texts}.deleteButton`,
    cancelText: `${texts}.keepLog`,
    isModalVisible,
    onCancel,
    onConfirm,
  } as const
  return { askToDelete, question }
}
