import type { Instant } from '@/core/time/instants'
import type { WallTime } from '@/core/time/wallTime'
import { CyclicOptions } from '../carePlan/cycleKinds'
import type { CyclicSubtype } from '../carePlan/cycleKinds'
import type { Frequency, TimesPerDay } from '../carePlan/frequencies'
import type { HowOftenId, Interval } from '../carePlan/intervals'
import type { ChosenDays } from '../carePlan/types'
import type { Clocks } from './form/clocks'

export type DosageValues = {
  dosage: string
  dosageUnit: string | null
  howToTake: string | null
  notes: string
}

export type CycleValues = {
  cyclicSubtype: CyclicSubtype | null
  chosenDays: ChosenDays
  daysInACycle: string
  daysOn: string
  daysOff: string
}

export type DailyCountValues = {
  dailyNumberOfTimes: TimesPerDay | null
  dailyNumberOfTimesManual: string
}

/** On which days a medication is taken, and how often on each. */
type RhythmValues = CycleValues &
  DailyCountValues & { frequency: Frequency | null; howOften: HowOftenId | null }

export type FrequencyValues = RhythmValues & { isCyclic: keyof typeof CyclicOptions | null }

/** Null for a time that is not set yet. */
export type ReminderTimeValues = { times: (WallTime | null)[] }

export type DurationValues = { startDate: string; numberOfDays?: string; numberOfCycles?: string }

export type AsRequiredValues = DosageValues & { time: Instant }

/** When a medication is taken, as the clocks and the calendar of one zone show it. */
export type Timetable = {
  times: WallTime[]
  chosenDays: ChosenDays
  startDate: string
  timezone: string
}

export type EditedValues = DosageValues &
  RhythmValues &
  Required<DurationValues> & {
    /** The timetable as it is stored, and as the form first showed it. */
    timetable: { stored: Timetable; shown: Timetable; clocks: Clocks }
    endDate: WallTime | null
    times: WallTime[]
    unlistedInterval: Interval | null
  }
