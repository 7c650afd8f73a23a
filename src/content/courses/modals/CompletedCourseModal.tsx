import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { MessageModal } from '@/ui/modal/MessageModal'
import { GobletPicture } from '@/ui/pictures/GobletPicture'
import { usePraise } from './usePraise'

const texts = 'app.courses.completedCourseModal'

export function CompletedCourseModal() {
  const { modal, closeThen } = usePraise('COMPLETED_COURSE_MODAL')
  return (
    <MessageModal
      {...modal}
      Picture={GobletPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.description_html`, `${texts}.text`]}
      button={{
        title: `${texts}.button`,
        onPress: () => closeThen(() => globalNavigate(Route.FeedbackRoot)),
      }}
    />
  )
}
