/*
 * Handles sets of days stored as objects whose keys are day indexes from 0. Changes go through a
 * list of indexes and back, giving a new object each time. Weekday shifts wrap around: 6 moved by
 * 1 becomes 0, and 0 moved by -1 becomes 6.
 */
import { DAYS_IN_A_WEEK } from '@/core/time/days'
import { toggled } from '@/ui/form/toggled'
import type { ChosenDays } from '../carePlan/types'

/**
 * Writes true for each index and omits the rest, which matters because indexesOf looks at keys,
 * not values.
 */
const chosen = (indexes: number[]): ChosenDays =>
  Object.fromEntries(indexes.map((index) => [index, true]))

/** In ascending order. */
export const indexesOf = (days?: ChosenDays | null) => Object.keys(days ?? {}).map(Number)

export const hasDays = (days?: ChosenDays | null) => indexesOf(days).length > 0

export const dayIndexes = (length: number) => Array.from({ length }, (_, index) => index)

export const allDays = (length: number) => chosen(dayIndexes(length))

export const withDayToggled = (days: ChosenDays, index: number) =>
  chosen(toggled(indexesOf(days), index))

/**
 * For a length of 21, index 20 stays and 21 goes.
 */
export const daysBelow = (length: number, days: ChosenDays) =>
  chosen(indexesOf(days).filter((index) => index < length))

/** The weekdays that come so many days after the chosen ones, or before them. */
export const weekdaysLater = (days: ChosenDays, by: number) =>
  chosen(indexesOf(days).map((weekday) => (weekday + by + DAYS_IN_A_WEEK) % DAYS_IN_A_WEEK))
