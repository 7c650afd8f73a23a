import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { GobletPicture } from '@/ui/pictures/GobletPicture'
import { CourseModal } from './CourseModal'
import { usePraise } from './usePraise'

const texts = 'app.courses.completedCourseModal'

export function CompletedCourseModal() {
  const { modal, closeFor } = usePraise('COMPLETED_COURSE_MODAL')
  return (
    <CourseModal
      {...modal}
      Picture={GobletPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`, `${texts}.text`]}
      button={`${texts}.button`}
      onButtonPress={() => closeFor(() => globalNavigate(Route.FeedbackRoot))}
    />
  )
}
