import { endOfDay, startOfDay } from '@/core/time/days'
import type { Grade, LogEntry, SymptomLevel } from '@/tracking/log/types'
import { aLog } from '@test/logs'
import { levelsOf } from './levels'
import { severityChart } from './severityChart'

const RISING: Grade[] = [0, 1, 2, 3, 4]
const LEVELS = RISING.map((id): SymptomLevel => ({ id, about: '', isDanger: id >= 3 }))

const logged = (grade: Grade, clock = '2026-03-02T09:00') => aLog('NAUSEA', { grade }, clock)

/** New York changes its clocks on 8 March. */
const chartOf = (logs: LogEntry[], levels = LEVELS) =>
  severityChart(logs, levels, startOfDay('2026-03-01'), endOfDay('2026-03-15'))

it('puts a log in the column of the day written in it, and leaves out other periods', () => {
  const clocks = ['02-28T23:59', '03-01T00:30', '03-09T00:00', '03-15T23:45', '03-16T00:00']
  const { blocks, dayCount, labelledDays } = chartOf(clocks.map((at) => logged(1, `2026-${at}`)))

  expect(blocks.map(({ day }) => day)).toEqual([0, 8, 14])
  expect(dayCount).toBe(15)
  expect(labelledDays.map((day) => day.slice(8))).toEqual(['01', '05', '08', '12', '15'])
})

// A bracket is a curved end.
it.each<[Grade[], string]>([
  [[2, 4, 3], '(4 red, 3 red, 2 red)'],
  [[4, 2], '(4 red), (2 purple)'],
  [[2, 1], '(2 purple, 1 purple)'],
  [[3, 2, 0], '(3 red, 2 red), (0 purple)'],
  [[2, 2], '(2 purple), (2 purple)'],
])('draws the grades %j of one day as %s', (grades, drawing) => {
  const words = chartOf(grades.map((grade) => logged(grade))).blocks.map((block) => {
    const color = block.color === 'accent_redAlert' ? 'red' : 'purple'
    return `${block.isJoinedAbove ? '' : '('}${block.grade} ${color}${block.isJoinedBelow ? '' : ')'}`
  })
  expect(words.join(', ')).toBe(drawing)
})

it.each([
  ['levels listed upwards', LEVELS, '4! 3! 2 1 0'],
  ['no levels', levelsOf({ levels: [] }), '4 3 2 1 0'],
  ['levels that lack the logged grade', [LEVELS[1], LEVELS[3]], '3! 2 1'],
])('has bands from the worst grade down for %s', (_, levels, drawing) => {
  const { bands } = chartOf([logged(2)], levels)
  expect(bands.map(({ grade, isDanger }) => `${grade}${isDanger ? '!' : ''}`).join(' ')).toBe(
    drawing,
  )
})
