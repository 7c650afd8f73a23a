import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useHeaderTitle } from '@/core/navigation/header/useHeaderTitle'
import { clearSelectedCourseStep, getAllCourses, openCourseStep } from '../actions'
import { nameOf } from '../names'
import { getAllCourseSteps, getSelectedCourseStep } from '../selectors'
import { CourseAllSteps } from './CourseAllSteps'

export function CourseAllStepsContainer() {
  useScreenTracking('CourseAllSteps')
  useHeaderTitle(nameOf(useSelector(getSelectedCourseStep)))
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(getAllCourses())
    return () => void dispatch(clearSelectedCourseStep())
  }, [dispatch])

  return (
    <CourseAllSteps
      allSteps={useSelector(getAllCourseSteps)}
      onItemPress={(row) => dispatch(openCourseStep(row))}
    />
  )
}
