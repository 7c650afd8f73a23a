import { MessageModal } from '@/ui/modal/MessageModal'
import { SproutPicture } from '@/ui/pictures/SproutPicture'
import { usePraise } from './usePraise'

const texts = 'app.courses.completedStepCourseModal'

export function CompletedStepModal() {
  const { modal, leaveStep } = usePraise('COMPLETED_COURSE_STEP_MODAL')
  return (
    <MessageModal
      {...modal}
      Picture={SproutPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`, `${texts}.text`]}
      button={{ title: 'app.general.ok', onPress: leaveStep }}
    />
  )
}
