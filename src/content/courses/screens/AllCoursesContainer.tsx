import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { setModal } from '@/core/modals/actions'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { getContentRequest } from '../../pages/requests'
import { getAllCourses, openCourse, setCourseToDismiss } from '../actions'
import { getAllCoursesPreviews } from '../selectors'
import { AllCourses } from './AllCourses'

export function AllCoursesContainer() {
  useScreenTracking('AllCourses')
  const dispatch = useDispatch()

  useEffect(() => void dispatch(getAllCourses()), [dispatch])

  function askToStop(courseId: string) {
    dispatch(setCourseToDismiss(courseId))
    dispatch(setModal('STOP_TAKING_COURSE_MODAL'))
  }

  return (
    <AllCourses
      allCourses={useSelector(getAllCoursesPreviews)}
      hasFailed={useHasFailed(getContentRequest)}
      onRetry={() => dispatch(getAllCourses())}
      onItemPress={(course) => dispatch(openCourse(course))}
      onStopCoursePress={askToStop}
    />
  )
}
