/*
 * Turns the backend's answer for a period into the sections that the screens read. Missing figures
 * get their defaults here, and the vital signs are left to their own section builders.
 */
import { startOfLogDay } from '@/core/time/logTime'
import { filterLogByClass } from '@/tracking/log/lists'
import type { PeriodAnswer, ReportDay } from '../answers'
import { knownFigure } from '../figures'
import { bloodPressureSection, sleepSection, temperatureSection, weightSection } from './vitalSigns'

/**
 * The first five are kept in the order of the answer; nothing is sorted here.
 */
const TOP_ACTIVITIES = 5

/**
 * A day without logs keeps its entry, dated by the start of its log day.
 */
const feelingsOf = ({ date, items }: ReportDay) => ({
  date: items.at(0)?.date ?? startOfLogDay(date),
  items: filterLogByClass(items, 'FEELING'),
})

/**
 * Empty means neither scheduled nor as-needed doses; the list and counts then fall back to their
 * defaults. With a total of 0 and 2 as needed, the medications stay and adherence is null.
 */
function medicationsSection({ medicationAdherence }: PeriodAnswer) {
  const { total = 0, asNeeded = 0, ...rest } = medicationAdherence ?? {}
  const isEmpty = total === 0 && !asNeeded
  const { medications = [], taken = 0, adherence = 0, skipped = 0 } = isEmpty ? {} : rest
  return {
    isEmpty,
    medicationsList: medications,
    taken,
    total,
    asNeeded,
    // Where no dose was due, 0 % would say that all were missed.
    adherence: total === 0 ? null : adherence,
    skipped,
  }
}

/** The backend's report of a period, in the shape in which the screens read it. */
export function periodReportOf(answer: PeriodAnswer) {
  const { symptoms, activities, steps, stepsTotal, days } = answer
  return {
    worstSymptomsList: symptoms,
    topActivitiesList: activities.slice(0, TOP_ACTIVITIES),
    totalStepsList: steps,
    stepsTotal: {
      dailyAvg: knownFigure(stepsTotal?.dailyAvg),
      total: knownFigure(stepsTotal?.total),
    },
    calendar: days,
    feeling: days.map(feelingsOf),
    temperature: temperatureSection(answer),
    weight: weightSection(answer),
    sleep: sleepSection(answer),
    bloodPressure: bloodPressureSection(answer),
    medications: medicationsSection(answer),
  }
}

export type PeriodReport = ReturnType<typeof periodReportOf>
