import { useDispatch, useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { MessageModal } from '@/ui/modal/MessageModal'
import { SignpostPicture } from '@/ui/pictures/SignpostPicture'
import { clearCourseToDismiss, removeCourse } from '../actions'
import { getCourseToDismiss } from '../selectors'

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
    <MessageModal
      {...frame}
      onModalHide={onModalHide}

      Picture={SignpostPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`]}
      button={{ title: `${texts}.stop`, onPress: stop }}
      link={{ title: `${texts}.cancel`, onPress: close }}
      testID="courseModal"
    />
  )
}
