import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { useModal } from '@/ui/modal/useModal'
import { closeModal } from './actions'
import type { ModalId } from './modalIds'

/** `useModal` for the head of the queue, which it leaves once it has faded out. */
export function useQueuedModal(id: ModalId) {
  const dispatch = useDispatch()
  const { frame, close, closeThen } = useModal({ isOpenAtFirst: true })
  const hasLeft = useRef(false)

  const leaveQueue = useLatestCallback(() => {
    if (frame.isModalVisible || hasLeft.current) return
    hasLeft.current = true
    dispatch(closeModal(id))
  })
  // A more urgent modal may interrupt the fade. The answered one must not come back after it.
  useEffect(() => leaveQueue, [leaveQueue])

  const onModalHide = () => {
    leaveQueue()
    frame.onModalHide()
  }
  return { frame: { ...frame, onModalHide }, close, closeThen }
}
