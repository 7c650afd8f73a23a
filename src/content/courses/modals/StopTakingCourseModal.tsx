import { useDispatch, useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { CancelButton } from '@/ui/buttons/CancelButton'
import { SignpostPicture } from '@/ui/pictures/SignpostPicture'
import { clearCourseToDismiss, removeCourse } from '../actions'
import { getCourseToDismiss } from '../selectors'
import { CourseModal } from './CourseModal'

const texts = 'app.courses.stopTakingCourseModal'

export function StopTakingCourseModal() {
  const dispatch = useDispatch()
  const { frame, close } = useQueuedModal('STOP_TAKING_COURSE_MODAL')
  const courseId = useSelector(getCourseToDismiss)

  function stop() {
    if (courseId) dispatch(removeCourse(courseId))
    close()
  }

  // Not on unmounting: a more urgent modal may take this one's place for a while.
  function onModalHide() {
    frame.onModalHide()
    dispatch(clearCourseToDismiss())
  }

  return (
    <CourseModal
      {...frame}
      onModalHide={onModalHide}
      onClose={close}
      Picture={SignpostPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`]}
      button={`${texts}.stop`}
      onButtonPress={stop}
    >
      <CancelButton label={`${texts}.cancel`} onPress={close} />
    </CourseModal>
  )
}
