import { SproutPicture } from '@/ui/pictures/SproutPicture'
import { CourseModal } from './CourseModal'
import { usePraise } from './usePraise'

const texts = 'app.courses.completedStepCourseModal'

export function CompletedStepModal() {
  const { modal } = usePraise('COMPLETED_COURSE_STEP_MODAL')
  return (
    <CourseModal
      {...modal}
      Picture={SproutPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`, `${texts}.text`]}
      button="app.general.ok"
    />
  )
}
