import { useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import type { ModalId } from '@/core/modals/modalIds'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { leaveStepScreen } from '../leaveStepScreen'
import { nameOf } from '../names'
import { getSelectedCourseStep } from '../selectors'

/** A modal that names the user and the course, and leads out of the step once it has faded. */
export function usePraise(id: ModalId) {
  const { frame, closeThen } = useQueuedModal(id)
  const name = useSelector(getUserFirstName)
  const courseName = nameOf(useSelector(getSelectedCourseStep))
  const leaveStep = () => closeThen(leaveStepScreen)

  return {
    modal: {
      ...frame,
      onClosePress: leaveStep,
      options: { name, courseName },
      testID: 'courseModal',
    },
    leaveStep,
    closeThen,
  }
}
