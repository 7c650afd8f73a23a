import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getRecommendedCourses, openCourse } from '../actions'
import { getAllCourses, getRecommendedCoursesPreviews } from '../selectors'
import { RecommendedCourses } from './RecommendedCourses'

// What stands higher up on the home screen is loaded first.
const LOADING_DELAY = 1000

export function RecommendedCoursesContainer() {
  const dispatch = useDispatch()
  const amountOfCourses = useSelector(getAllCourses).length

  useEffect(() => {
    if (amountOfCourses === 0) return
    const timer = setTimeout(() => dispatch(getRecommendedCourses()), LOADING_DELAY)
    return () => clearTimeout(timer)
  }, [amountOfCourses, dispatch])

  return (
    <RecommendedCourses
      onItemPress={(course) => dispatch(openCourse(course))}
      onSeeAllPress={() => globalNavigate(Route.CoursesAll)}
      recommendedCourses={useSelector(getRecommendedCoursesPreviews)}
    />
  )
}
