import { useCallback, useState } from 'react'
import { useDispatch } from 'react-redux'

import { closeModal } from './actions'
import type { ModalId } from './modalIds'

/** For a modal that fades out before it leaves the queue: what its frame takes, and how it closes. */
export function useQueuedModal(id: ModalId) {
  const dispatch = useDispatch()
  const [isModalVisible, setIsModalVisible] = useState(true)
  return {
    frame: { isModalVisible, onModalHide: () => dispatch(closeModal(id)) },
    close: useCallback(() => setIsModalVisible(false), []),
  }
}
