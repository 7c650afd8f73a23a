import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getUserId } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { createErrorAction } from '@/core/errors/actions'
import { formatCalendarDate } from '@/core/time/dates'
import { toLogTime } from '@/core/time/logTime'
import type { WallTime } from '@/core/time/wallTime'
import { useModal } from '@/ui/modal/useModal'
import { setShouldNotAskToShowSleepCourse } from '../../../log/actions'
import { getModalToSeeSleepCourseIsShownToCurrentUser } from '../../../log/promptSelectors'
import { submitLogSleepRequest } from '../../../log/submitRequests'
import type { SleepData } from '../../../log/types'
import { useLogTime } from '../../../log/useLogTime'
import { SleepCourseOffer } from '../modals/SleepCourseOffer'
import type { OfferAnswer } from '../modals/SleepCourseOffer'
import { formatSleepData } from '../night'
import { isBadSleep } from '../quality'
import { findRefusal } from '../validation'
import type { SleepValues } from '../validation'
import { LogSleep } from './LogSleep'

export function LogSleepContainer() {
  useScreenTracking('LogSleep')
  const dispatch = useDispatch()
  const userId = useSelector(getUserId)
  const wasCourseOffered = useSelector(getModalToSeeSleepCourseIsShownToCurrentUser)
  const [mood, setMood] = useState<number | null>(null)
  const logTime = useLogTime()
  const [badNight, setBadNight] = useState<SleepData>()
  // It opens after the save that succeeds, which may be a later one.
  const [wantsCourse, setWantsCourse] = useState(false)
  const offer = useModal()

  const chooseMood = (chosen: number) => {
    if (mood === null) logTime.onEntry()
    setMood(chosen)
  }
  /** A mood of an earlier day keeps that day's night, and a picked day stays. */
  const pickWakeTime = (time: WallTime, isDayPicked: boolean) =>
    logTime.onPick(time, isDayPicked || logTime.wasEnteredEarlier)
  const send = (night: SleepData, opensCourse = wantsCourse) =>
    dispatch(
      submitLogSleepRequest({
        shouldNavigate: !opensCourse,
        value: night,
        date: toLogTime(night.wakeupTime),
      }),
    )

  const followAnswer = (answer: OfferAnswer) => {
    if (userId !== null) dispatch(setShouldNotAskToShowSleepCourse(userId))
    setWantsCourse(answer === 'accepted')
    if (badNight && answer !== 'dismissed') send(badNight, answer === 'accepted')
  }

  const save = (values: SleepValues) => {
    const night = formatSleepData(values, mood)
    const refusal = findRefusal(night)
    if (refusal) return dispatch(createErrorAction(refusal))
    if (wasCourseOffered || !isBadSleep(mood)) return send(night)
    setBadNight(night)
    offer.open()
  }

  return (
    <>
      <LogSleep
        day={formatCalendarDate(logTime.time)}
        mood={mood}
        onMoodChange={chooseMood}
        onSave={save}
        onWakeTimePick={pickWakeTime}
      />
      <SleepCourseOffer
        {...offer.frame}
        onAnswer={(answer) => offer.closeThen(() => followAnswer(answer))}
      />
    </>
  )
}
