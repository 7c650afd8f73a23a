import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { MessageModal } from '@/ui/modal/MessageModal'
import { TwoBooksPicture } from '@/ui/pictures/TwoBooksPicture'

const texts = 'app.courses.courseUnavailableModal'

export function CourseUnavailableModal() {
  const { frame, close } = useQueuedModal('COURSE_UNAVAILABLE_MODAL')
  return (
    <MessageModal
      {...frame}

      Picture={TwoBooksPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description`, `${texts}.subDescription_html`]}
      button={{ title: 'app.courses.stopTakingCourseModal.button', onPress: close }}
      testID="courseModal"
    />
  )
}
