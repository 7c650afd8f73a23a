import { useEffect } from 'react'
import { useSelector } from 'react-redux'

import { getActiveRequests } from '@/core/loading/selectors'
import { getCurrentModal } from '@/core/modals/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { modalsScheme } from './modalsScheme'

/** Draws the head of the modal queue. */
export function ModalsManagerContainer() {
  const currentModal = useSelector(getCurrentModal)
  const isLoading = useSelector(getActiveRequests).length > 0
  const CurrentModal = currentModal && modalsScheme[currentModal]?.()

  useEffect(() => {
    if (!currentModal || isLoading) return
    const message = `Modal was shown: ${currentModal}`
    crashReporting.addBreadcrumb({ category: 'modalShown', level: 'info', message })
  }, [currentModal, isLoading])

  return CurrentModal ? <CurrentModal /> : null
}
