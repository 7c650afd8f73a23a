import { constant } from 'fast-check'

import { setUserFlagsRequest } from '@/accounts/user/requests'
import { proceedToNextCourseStep, setCourseStep } from '@/content/courses/actions'
import { isFinished } from '@/content/courses/progress'
import { getAllCourses } from '@/content/courses/selectors'
import type { Patient } from '../patient'
import { deed } from './deed'

async function finishesStep(patient: Patient) {
  const course = getAllCourses(patient.phone.state).find((one) => !isFinished(one))
  if (!course) return
  const currentStep = course.progress + 1
  patient.phone.dispatch(setCourseStep({ ...course, currentStep }))
  await patient.saves(
    [{ key: `flag ${course.id}`, says: { value: currentStep } }],
    setUserFlagsRequest.succeeded,
    proceedToNextCourseStep({}),
  )
}

export const courses = { finishesStep: deed(constant(undefined), finishesStep) }
