import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getActiveRequests } from '@/core/loading/selectors'
import { closeModal } from '@/core/modals/actions'
import type { ModalId } from '@/core/modals/modalIds'
import { getCurrentModal } from '@/core/modals/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary'
import { modalsScheme } from './modalsScheme'

function QueuedModal({ id }: { id: ModalId }) {
  const Modal = modalsScheme[id]?.()
  if (!Modal) throw new Error(`The modal ${id} has no component`)
  return <Modal />
}

/** Draws the head of the modal queue. One that can't be drawn is reported, and makes room. */
export function ModalsManagerContainer() {
  const currentModal = useSelector(getCurrentModal)
  const isLoading = useSelector(getActiveRequests).length > 0
  const dispatch = useDispatch()

  useEffect(() => {
    if (!currentModal || isLoading) return
    const message = `Modal was shown: ${currentModal}`
    crashReporting.addBreadcrumb({ category: 'modalShown', level: 'info', message })
  }, [currentModal, isLoading])

  if (!currentModal) return null

  // The next in the queue may have the same id.
  const skip = (drawNext: () => void) => {
    dispatch(closeModal(currentModal))
    drawNext()
  }
  return (
    <ErrorBoundary key={currentModal} fallback={() => null} onError={skip}>
      <QueuedModal id={currentModal} />
    </ErrorBoundary>
  )
}
