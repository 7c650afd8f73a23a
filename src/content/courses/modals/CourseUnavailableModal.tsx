import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { TwoBooksPicture } from '@/ui/pictures/TwoBooksPicture'
import { CourseModal } from './CourseModal'

const texts = 'app.courses.courseUnavailableModal'

export function CourseUnavailableModal() {
  const { frame, close } = useQueuedModal('COURSE_UNAVAILABLE_MODAL')
  return (
    <CourseModal
      {...frame}
      onClose={close}
      Picture={TwoBooksPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description`, `${texts}.subDescription_html`]}
      button="app.courses.stopTakingCourseModal.button"
    />
  )
}
