import { addDays } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { dayOfLog } from '@/core/time/logTime'
import type { LogEntry, SymptomLevel } from '@/tracking/log/types'
import type { AppColor } from '@/ui/theme/colors'
import { getChartKeys } from '../chartKeys'
import { isDrawable } from '../charts/readings'
import { readFigure } from '../figures'
import { gradeColor, levelOfGrade } from './levels'

const LABELLED_DAYS = 5

type Band = { grade: number; isDanger: boolean }

/** One log. `day` counts from the period's first; an end that is joined is not curved. */
type Block = {
  day: number
  grade: number
  color: AppColor
  isJoinedAbove: boolean
  isJoinedBelow: boolean
}

export type SeverityChart = {
  dayCount: number
  /** From the highest grade down. */
  bands: Band[]
  blocks: Block[]
  labelledDays: CalendarDate[]
}

const highestFirst = (grades: Iterable<number>) => [...grades].sort((one, other) => other - one)

/** Grades that follow each other join into one bar, which is red all the way under a red block. */
function blocksOfDay(day: number, grades: number[], levels: SymptomLevel[]) {
  const blocks: Block[] = []
  grades.forEach((grade, index) => {
    const isJoinedAbove = grades[index - 1] === grade + 1
    const isUnderRed = isJoinedAbove && blocks[index - 1].color === 'accent_redAlert'
    blocks.push({
      day,
      grade,
      color: isUnderRed ? 'accent_redAlert' : gradeColor(levelOfGrade(levels, grade)),
      isJoinedAbove,
      isJoinedBelow: grades[index + 1] === grade - 1,
    })
  })
  return blocks
}

function gradesByDay(logs: LogEntry[], startDate: DateLike, dayCount: number) {
  const days = new Map<number, number[]>()
  for (const { date, data } of logs) {
    const day = daysBetween(startDate, dayOfLog(date))
    const grade = readFigure(data.grade)
    if (day >= 0 && day < dayCount && isDrawable(grade))
      days.set(day, [...(days.get(day) ?? []), grade])
  }
  return [...days]
}

/** A grade that was logged has a band even if the symptom names no such level. */
const bandsOf = (levels: SymptomLevel[], blocks: Block[]) =>
  highestFirst(new Set([...levels.map(({ id }) => id), ...blocks.map(({ grade }) => grade)])).map(
    (grade) => ({ grade, isDanger: Boolean(levelOfGrade(levels, grade)?.isDanger) }),
  )

export function severityChart(
  logs: LogEntry[],
  levels: SymptomLevel[],
  startDate: DateLike,
  endDate: DateLike,
): SeverityChart {
  const dayCount = Math.max(daysBetween(startDate, endDate) + 1, 1)
  const blocks = gradesByDay(logs, startDate, dayCount).flatMap(([day, grades]) =>
    blocksOfDay(day, highestFirst(grades), levels),
  )
  const keys = getChartKeys(0, dayCount - 1, LABELLED_DAYS)
  return {
    dayCount,
    bands: bandsOf(levels, blocks),
    blocks,
    labelledDays: keys.map((day) => addDays(startDate, day)),
  }
}
