import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { deleteLogRequest } from './requests'
import type { LogEntry } from './types'

/** Deleting a log from a list: how a row asks for it, and what the `ConfirmModal` takes. */
export function useLogDeletion() {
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

  const options = { log: log?.logTypeName ?? '' }
  return { askToDelete, question: { isModalVisible, options, onCancel, onConfirm } }
}
