/*
 * Supplies the header cover with name, greeting and picture, and reads the clock again every half
 * hour, so that a screen left open gets from morning to afternoon without a remount.
 */
import { useEffect, useState } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import { getUserDateOfBirth, getUserFirstName } from '@/accounts/user/selectors'
import { getGreeting, getHeaderImage, GREETINGS_UPDATE_TIME } from '../greeting'
import { headerImages } from '../pictures/HeaderImages'
import { DashboardHeaderCover } from './DashboardHeaderCover'

/** Picture and greeting go by the same reading of the clock, so that they never disagree. */
export function DashboardHeaderCoverContainer({ y }: { y: SharedValue<number> }) {
  const userName = useSelector(getUserFirstName)
  const dateOfBirth = useSelector(getUserDateOfBirth)
  // Date.now is passed uncalled, so the clock is read for the first render and not again on later
  // ones.
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), GREETINGS_UPDATE_TIME)
    // Without this the interval would outlive the component.
    return () => clearInterval(timer)
  }, [])

  return (
    <DashboardHeaderCover
      y={y}
      greeting={getGreeting(userName, dateOfBirth, now)}
      userName={userName}
      Picture={headerImages[getHeaderImage(dateOfBirth, now)]}
    />
  )
}
