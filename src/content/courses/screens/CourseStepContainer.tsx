import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { Loading } from '@/core/loading/components/Loading'
import { useHeaderTitle } from '@/core/navigation/header/useHeaderTitle'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { useStepShield } from '@/ui/touch/useStepShield'
import { getContentRequest } from '../../pages/requests'
import {
  clearSelectedCourseStep,
  goCourseStepBack,
  proceedToNextCourseStep,
  reloadCourseStep,
} from '../actions'
import { nameOf } from '../names'
import { canLeafForward, isFinished } from '../progress'
import type { CourseStep, StepAction } from '../types'
import { CourseStepView } from './CourseStepView'
import { useOwnStep } from './useOwnStep'

/** Reports each step that is shown, and gives the way to report more about it. */
function useStepTracking(step?: CourseStep) {
  const trackEvent = useTrackEvent()
  const { name: courseName, currentStep } = step ?? {}
  const track = useCallback(
    (eventName: string) => trackEvent(eventName, { courseName, currentStep }),
    [courseName, currentStep, trackEvent],
  )
  useEffect(() => {
    if (currentStep !== undefined) track('openedCourseStep')
  }, [currentStep, track])
  return track
}

export function CourseStepContainer() {
  useScreenTracking('CourseStepScreen')
  const dispatch = useDispatch()
  const step = useOwnStep()
  const hasFailed = useHasFailed(getContentRequest)
  const now = useCurrentMinute()
  const track = useStepTracking(step)
  const [isMoving, beginMove] = useUnderWay()
  const [firstStep] = useState(step)
  useHeaderTitle({ verbatimTitle: nameOf(firstStep) })
  useStepShield(step?.contentId)

  // The list of a finished course lies beneath, and still needs to know its course.
  useEffect(() => {
    if (firstStep && !isFinished(firstStep)) return () => void dispatch(clearSelectedCourseStep())
  }, [dispatch, firstStep])

  const move = (action: ActionCreatorWithPayload<StepAction>) => dispatch(action(beginMove()))

  function goForward() {
    move(proceedToNextCourseStep)
    track('finishedCourseStep')
  }

  // The screen may open before its page is there, which may then not come.
  if (step && !step.contentId && hasFailed && !isMoving)
    return <LoadFailure onRetry={() => move(reloadCourseStep)} style={styles.failure} />
  if (isMoving || !step?.contentId) return <Loading isLoading />
  return (
    <CourseStepView
      key={step.contentId}
      canGoForward={canLeafForward(step, now)}
      onGoBack={() => move(goCourseStepBack)}
      onGoForward={goForward}
      step={step}
    />
  )
}

const styles = StyleSheet.create({ failure: { margin: sideDashboardPadding } })
