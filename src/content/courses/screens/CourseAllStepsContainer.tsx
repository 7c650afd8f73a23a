import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useHeaderTitle } from '@/core/navigation/header/useHeaderTitle'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { clearSelectedCourseStep, getAllCourses, openCourseStep } from '../actions'
import { nameOf } from '../names'
import { getCourseStepsRequest } from '../requests'
import { getAllCourseSteps } from '../selectors'
import { CourseAllSteps } from './CourseAllSteps'
import { useOwnStep } from './useOwnStep'

export function CourseAllStepsContainer() {
  useScreenTracking('CourseAllSteps')
  const course = useOwnStep()
  useHeaderTitle({ verbatimTitle: nameOf(course) })
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(getAllCourses(IN_BACKGROUND))
    return () => void dispatch(clearSelectedCourseStep())
  }, [dispatch])

  return (
    <CourseAllSteps
      allSteps={useSelector(getAllCourseSteps)}
      hasFailed={useHasFailed(getCourseStepsRequest)}
      onRetry={() => course && dispatch(getCourseStepsRequest({ contentLink: course.content }))}
      onItemPress={(row) => dispatch(openCourseStep(row))}
    />
  )
}
