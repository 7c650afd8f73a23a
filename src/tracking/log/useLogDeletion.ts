import { useState } from 'react'
import { useDispatch } from 'react-redux'

import type { TranslationKey } from '@/i18n/types'
import { useModal } from '@/ui/modal/useModal'
import { deleteLogRequest } from './requests'
import type { DayListTexts, LogEntry } from './types'

/** Deleting a log from a list: how a row asks for it, and what the `ConfirmModal` takes. */
export function useLogDeletion(texts: DayListTexts, description: TranslationKey) {
  const dispatch = useDispatch()
  const { frame, open, closeThen } = useModal()
  // Outlasts the question, which names it while it fades.
  const [log, setLog] = useState<LogEntry>()

  const askToDelete = (chosen: LogEntry) => {
    setLog(chosen)
    open()
  }
  const deleteLog = () => {
    if (log) dispatch(deleteLogRequest({ logId: log.logId }))
  }

  const question = {
    ...frame,
    title: `${texts}.deleteTitle`,
    description,
    options: { log: log?.logTypeName ?? '' },
    isWarning: true,
    confirmText: `${texts}.deleteButton`,
    cancelText: `${texts}.keepLog`,
    onConfirm: () => closeThen(deleteLog),
  } as const
  return { askToDelete, question }
}
