import { startOfLogDay } from '@/core/time/logTime'
import { filterLogByClass } from '@/tracking/log/lists'
import type { PeriodAnswer, ReportDay } from '../answers'
import { bloodPressureSection, sleepSection, temperatureSection, weightSection } from './vitalSigns'

const TOP_ACTIVITIES = 5

const feelingsOf = ({ date, items }: ReportDay) => ({
  date: items.at(0)?.date ?? startOfLogDay(date),
  items: filterLogByClass(items, 'FEELING'),
})

function medicationsSection({ medicationAdherence }: PeriodAnswer) {
  const figures = medicationAdherence?.total ? medicationAdherence : undefined
  return {
    isEmpty: !figures,
    medicationsList: figures?.medications ?? [],
    taken: figures?.taken ?? 0,
    total: figures?.total ?? 0,
    asNeeded: figures?.asNeeded ?? 0,
    adherence: figures?.adherence ?? 0,
    skipped: figures?.skipped ?? 0,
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
      dailyAvg: Number(stepsTotal?.dailyAvg ?? 0),
      total: Number(stepsTotal?.total ?? 0),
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
