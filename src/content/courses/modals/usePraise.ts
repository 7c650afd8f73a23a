import { useState } from 'react'
import { useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import type { ModalId } from '@/core/modals/modalIds'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { leaveStepScreen } from '../leaveStepScreen'
import { nameOf } from '../names'
import { getSelectedCourseStep } from '../selectors'

/** A modal that names the user and the course, and leads out of the step once it has faded. */
export function usePraise(id: ModalId) {
  const { frame, close } = useQueuedModal(id)
  const [wayOn, setWayOn] = useState({ follow: leaveStepScreen })
  const name = useSelector(getUserFirstName)
  const courseName = nameOf(useSelector(getSelectedCourseStep))

  function onModalHide() {
    frame.onModalHide()
    wayOn.follow()
  }

  return {
    modal: { ...frame, onModalHide, onClose: close, options: { name, courseName } },
    /** Closes the modal and leads elsewhere instead. */
    closeFor(follow: () => void) {
      setWayOn({ follow })
      close()
    },
  }
}
