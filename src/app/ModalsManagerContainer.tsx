import { useEffect } from 'react'
import { useSelector } from 'react-redux'

import { getActiveRequests } from '../core/loading/selectors'
import type { ModalId } from '../core/modals/modalIds'
import { getCurrentModal } from '../core/modals/selectors'
import { crashReporting } from '../platform/crashReporting'
import { useLateCode } from './useLateCode'

function LateModal({ id }: { id: ModalId }) {
  const Modal = useLateCode()?.modalsScheme[id]?.()
  return Modal && <Modal />
}

/** Draws the head of the modal queue. */
export function ModalsManagerContainer() {
  const currentModal = useSelector(getCurrentModal)
  const isLoading = useSelector(getActiveRequests).length > 0

  useEffect(() => {
    if (!currentModal || isLoading) return
    const message = `Modal was shown: ${currentModal}`
    crashReporting.addBreadcrumb({ category: 'modalShown', level: 'info', message })
  }, [currentModal, isLoading])

  return currentModal ? <LateModal id={currentModal} /> : null
}
