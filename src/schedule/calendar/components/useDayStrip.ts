import { useFocusEffect, useNavigation } from '@react-navigation/core'
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { allowRepetition, shieldStep } from '@/ui/touch/hastyPresses'
import { resetCalendarDateChange, setInitialCalendarDates } from '../actions'
import { nearestIndex } from '../calendarWindow'
import { TODAY_SCROLL_POSITION } from '../geometry'
import { getCalendarDates, getCurrentDate, getRequestedDateChange } from '../selectors'
import { isSamePlace, useStripScroll } from './useStripScroll'

const LAYOUT_TIME = 100

/** Tells the day on show, and whether the app has led there, so that nobody has chosen it. */
export type OnDayChange = (day: CalendarDate, isOnlyShown?: boolean) => void

// By the clock: the app may have stayed open since the day for which the window was built.
const today = () => formatCalendarDate(Date.now())

/** All that moves a strip and chooses its day: a press, a swipe, keys, a request, and its opening. */
export function useDayStrip(selectedDate: CalendarDate, onChange: OnDayChange, endsToday: boolean) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const days = useSelector(getCalendarDates)
  const currentDate = useSelector(getCurrentDate)
  const request = useSelector(getRequestedDateChange)
  const width = useRef(0)
  const chosenDay = useRef<CalendarDate>(undefined)
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined)

  // Arrow keys lead to a day, which only a press chooses.
  const [reachedDay, setReachedDay] = useState<CalendarDate>()

  const { scrollToIndex, ...scroll } = useStripScroll((index) => {
    // A strip may come to rest behind another screen, which is by then logging for its own day.
    if (!navigation.isFocused()) return
    const day = days[index]
    if (day === reachedDay) return
    // A day beyond the strip is shown at its end.
    if (day && index !== nearestIndex(days, selectedDate)) onChange(day)
  })

  const goTo = useLatestCallback((day: CalendarDate, { animated = false, isOnlyShown = false }) => {
    chosenDay.current = day
    setReachedDay(undefined)
    scrollToIndex(nearestIndex(days, day), animated)
    // The strip starts to move before the owner draws the new day.
    requestAnimationFrame(() => onChange(day, isOnlyShown))
  })
  // The strip moves the pressed day to the middle, and another day comes under the finger.
  const choose = useCallback(
    (day: CalendarDate) => {
      allowRepetition()
      shieldStep()
      // What was asked for before must not take the strip away again.
      dispatch(resetCalendarDateChange())
      goTo(day, { animated: true })
    },
    [dispatch, goTo],
  )
  const scrollToToday = useCallback(() => choose(today()), [choose])
  const onStep = (steps: number) => {
    const index = nearestIndex(days, reachedDay ?? selectedDate) - steps
    const day = days[index]
    if (!day || (endsToday && day > today())) return
    chosenDay.current = day
    setReachedDay(day)
    scrollToIndex(index, true)
  }
  const onLeave = () => {
    setReachedDay(undefined)
    if (reachedDay) scrollToIndex(nearestIndex(days, selectedDate), true)
  }

  const onLayout = useLatestCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A screen that is hidden and shown again is laid out without being opened anew.
    if (layout.width === 0 || layout.width === width.current) return
    const isOpening = width.current === 0
    const place = isOpening ? TODAY_SCROLL_POSITION : scroll.scrollAnim.get()
    if (!isOpening) chosenDay.current = undefined
    width.current = layout.width
    clearTimeout(opening.current)
    opening.current = setTimeout(() => {
      // A day that was pressed, swiped to or asked for in the meantime is not taken away again.
      if (!chosenDay.current && isSamePlace(scroll.scrollAnim.get(), place))
        goTo(today(), { isOnlyShown: true })
    }, LAYOUT_TIME)
  })
  useEffect(() => () => clearTimeout(opening.current), [])

  useEffect(() => {
    if (!isDateCurrent(currentDate)) dispatch(setInitialCalendarDates())
  }, [currentDate, dispatch])

  // A strip opens on today by itself: a request for today would only undo an early swipe.
  const dropRequestForToday = useLatestCallback(() => {
    if (request && isDateCurrent(request.date)) dispatch(resetCalendarDateChange())
  })
  useLayoutEffect(dropRequestForToday, [dropRequestForToday])

  // While its screen was out of view, a new day may have moved the window beneath the strip.
  const centreSelectedDay = useLatestCallback(() => {
    if (width.current > 0 && !request) scrollToIndex(nearestIndex(days, selectedDate), false)
  })
  useFocusEffect(centreSelectedDay)

  useFocusEffect(
    useCallback(() => {
      if (!request) return
      const turn = setTimeout(() => {
        goTo(request.date, { animated: request.animated, isOnlyShown: true })
        dispatch(resetCalendarDateChange())
      })
      return () => clearTimeout(turn)
    }, [dispatch, goTo, request]),
  )

  return {
    ...scroll,
    days,
    today: today(),
    choose,
    scrollToToday,
    onLayout,
    reachedDay,
    onStep,
    onLeave,
  }
}
