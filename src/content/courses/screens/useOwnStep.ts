import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { reloadCourseStep, setCourseStep } from '../actions'
import { getSelectedCourseStep } from '../selectors'

/**
 * The selected step, unless it is one of another course, which was opened in another tab. Whoever
 * comes back from there has this screen's step selected again.
 */
export function useOwnStep() {
  const dispatch = useDispatch()
  const isInFront = useIsFocused()
  const selected = useSelector(getSelectedCourseStep)
  const [own, setOwn] = useState(selected)
  const isOwn = !own || own.id === selected?.id
  if (isOwn && own !== selected) setOwn(selected)

  const selectAgain = useEffectEvent(() => {
    if (isOwn) return
    dispatch(setCourseStep(own))
    if (!own.contentId) dispatch(reloadCourseStep({}))
  })
  useEffect(() => {
    if (isInFront) selectAgain()
  }, [isInFront])

  return own
}
