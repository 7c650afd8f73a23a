/*
 * Adds three rounds of symptoms, mood, temperature and blood pressure to the usual logs of a day,
 * for a patient with very much data. Each round has its own draws but shares the day's strain.
 */
import type { Grade } from '@/tracking/log/types'
import { logsOfDay, strainOf } from './demoDay'
import type { DayLog, DemoDay } from './demoDay'
import { symptomTypes } from './symptomTypes'

const ROUNDS = ['07:30', '13:00', '20:15']
const NOTE = 'Worse after moving about, and better once I had lain down for an hour.'

const symptoms = symptomTypes.filter((_, place) => place % 2 === 0)

function logsOfRound(day: DemoDay, time: string, round: number): DayLog[] {
  // Topics start at 1000, 2000 and 3000, clear of the other rounds and of the usual day's, which
  // stay below 100.
  const chance = (topic: number) => day.chance(1000 * (round + 1) + topic)
  const strain = strainOf(day)
  const rise = 30 * chance(0)
  // Earlier symptoms come up more often: the first in half of the rounds, the eleventh in one of
  // seven.
  const symptomLogs = symptoms
    .filter((_, place) => chance(100 + place) < 2 / (place + 4))
    .map(({ identifier }, place): DayLog => {
      // Ranges from 1 or 2 without strain to 3 or 4 at full strain.
      const grade = (1 + Math.floor(2 * strain + 1.5 * chance(200 + place))) as Grade
      return [identifier, time, { grade, notes: chance(300 + place) < 0.2 ? NOTE : '' }]
    })
  return [
    ...symptomLogs,
    ['FEELING', time, { value: (0.6 - 0.4 * strain + 0.3 * chance(1)).toFixed(2) }],
    ['TEMPERATURE', time, { value: (36.2 + chance(2) + 0.5 * strain).toFixed(1), unit: 'celsius' }],
    [
      'BLOOD_PRESSURE',
      time,
      { systolic: (112 + rise).toFixed(0), diastolic: (70 + rise / 2).toFixed(0) },
    ],
  ]
}

/** Beyond a usual day's logs, a round of measuring and grading in the morning, at noon and at night. */
export const logsOfHeavyDay = (day: DemoDay) => [
  ...logsOfDay(day),
  ...ROUNDS.flatMap((time, round) => logsOfRound(day, time, round)),
]
