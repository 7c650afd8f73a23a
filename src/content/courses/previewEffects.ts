import { all } from 'redux-saga/effects'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { Steering } from '@/core/requests/types'
import * as actions from './actions'
import { fetchPage, linkOf } from './pageEffects'
import { getAllCourses, getRecommendedCourses } from './selectors'
import type { CoursePreview, CourseWithProgress } from './types'

function* getCourseIntroduction(
  course: CourseWithProgress,
  manner?: Steering,
): Steps<CoursePreview | undefined> {
  const page = yield* fetchPage(linkOf(course, 0), manner)
  return page && { ...course, ...page }
}

/** All or none: a list with gaps would pass for the whole. */
function* fetchPreviews(
  courses: CourseWithProgress[],
  manner?: Steering,
): Steps<CoursePreview[] | undefined> {
  const previews: (CoursePreview | undefined)[] = yield all(
    courses.map((course) => getCourseIntroduction(course, manner)),
  )
  return previews.every((preview) => preview !== undefined) ? previews : undefined
}

function* onGetAllCourses({ payload }: ActionOf<typeof actions.getAllCourses>): Steps {
  const previews = yield* fetchPreviews(yield* select(getAllCourses), payload)
  if (previews) yield* put(actions.setAllCoursesPreviews(previews))
}

function* onGetRecommendedCourses(): Steps {
  const previews = yield* fetchPreviews(yield* select(getRecommendedCourses), IN_BACKGROUND)
  if (previews) yield* put(actions.setRecommendedCoursesPreviews(previews))
}

function* onUpdatePreviews(): Steps {
  yield* put(actions.getAllCourses(IN_BACKGROUND))
  yield* put(actions.getRecommendedCourses())
}

function* onSetFlags({ payload }: ActionOf<typeof getUserDetailsRequest.succeeded>): Steps {
  if (payload?.updatePreviews) yield* put(actions.updateCoursesPreviews())
}

export function* previewsSaga(): Steps {
  yield* onEvery(actions.getAllCourses, onGetAllCourses)
  yield* onEvery(actions.getRecommendedCourses, onGetRecommendedCourses)
  yield* onEvery(actions.updateCoursesPreviews, onUpdatePreviews)
  yield* onEvery(getUserDetailsRequest.succeeded, onSetFlags)
}
