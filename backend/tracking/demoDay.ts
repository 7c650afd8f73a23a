/*
 * Makes up one day's logs for a patient in treatment, from the day's distance to today and
 * repeatable draws. `logsOfDay` asks one function for each kind of log and joins their lists. Most
 * of them lean on `strainOf`, so that symptoms, mood, steps, temperature and sleep worsen and
 * recover together. Every draw names a topic by number; using a number twice would tie two values
 * to each other.
 */
import type { Grade, LogData } from '@/tracking/log/types'

/** The identifier of a type, a time of day and the values. */
export type DayLog = [type: string, time: string, data: LogData]

export type DemoDay = {
  daysAgo: number
  /** From 0 to 1, the same for the same day and topic. */
  chance: (topic: number) => number
  /** The moment at which the patient's clock showed a time, on this day or so many days off. */
  momentAt: (time: string, daysOff?: number) => string
}

const CYCLE_DAYS = 21
const DAYS_SINCE_TREATMENT = 6
const DAYS_IN_AMERICAN_UNITS = [40, 41, 42, 43, 44]

/** How hard the treatment weighs, from 0 to 1: most on its third day, and less from then on. */
export function strainOf({ daysAgo }: DemoDay) {
  // The twenty added cycles keep the sum from going below zero, where `%` would give a negative
  // day; that holds up to 426 days ago. Today is day 6 of the cycle, and 6 days ago was day 0.
  const dayOfCycle = (CYCLE_DAYS * 20 + DAYS_SINCE_TREATMENT - daysAgo) % CYCLE_DAYS
  // Days 0, 1 and 2 give 0.5, 0.75 and 1. Day 8 is back at 0.5, and from day 14 to the cycle's end
  // it is 0.
  return dayOfCycle < 2 ? 0.5 + dayOfCycle / 4 : Math.max(0, 1 - (dayOfCycle - 2) / 12)
}

/** Each with its time of day, and its grade on the hardest days. */
const symptoms = [
  ['FATIGUE', '08:40', 3.4, 'Needed a long rest after lunch.'],
  ['NAUSEA', '09:15', 3.3, 'Ginger tea helped a little.'],
  ['HEADACHE', '14:20', 1.4, ''],
  ['MOUTH_SORES', '12:45', 1.2, 'Hard to eat toast.'],
  ['NEUROPATHY', '18:30', 1.6, 'Fingertips, mostly in the cold.'],
  ['TASTE_CHANGES', '19:10', 1.1, ''],
  ['INSOMNIA', '23:50', 1.3, ''],
] as const

const symptomLogs = (day: DemoDay) =>
  symptoms.flatMap(([type, time, worst, note], topic): DayLog[] => {
    // At full strain fatigue comes to between 2.65 and 3.95, so grade 3 or 4. Without strain it
    // lies between -0.75 and 0.55, mostly no log and now and then grade 1.
    const grade = Math.min(4, Math.round(worst * strainOf(day) + day.chance(topic) * 1.3 - 0.75))
    const notes = day.chance(topic + 10) < 0.25 ? note : ''
    return grade > 0 ? [[type, time, { grade: grade as Grade, notes }]] : []
  })

function feelingLogs(day: DemoDay): DayLog[] {
  // Stays between 0.22 and 0.92, whatever the strain and the draw.
  const feeling = (topic: number) => ({
    value: (0.72 - 0.5 * strainOf(day) + 0.2 * day.chance(topic)).toFixed(2),
  })
  const morning: DayLog = ['FEELING', '08:45', feeling(20)]
  return day.chance(21) < 0.3 ? [morning, ['FEELING', '20:30', feeling(22)]] : [morning]
}

/**
 * Each place is equally likely, so WALKING, listed twice, comes up in 2 of 8 draws.
 */
const activities = [
  'WALKING',
  'WALKING',
  'YOGA',
  'GARDENING',
  'STRETCHING',
  'SWIMMING',
  'CYCLING',
  'TAI_CHI',
]

function activityLogs(day: DemoDay): DayLog[] {
  const vigour = 1 - 0.8 * strainOf(day)
  const steps = Math.round(vigour * (5200 + 3800 * day.chance(30)))
  // Today is not over, so it has a third of its steps by 09:30; a past day has its whole total at
  // its last second.
  const logs: DayLog[] = [
    day.daysAgo === 0
      ? ['STEPS_APPLE_HEALTH', '09:30', { value: Math.round(steps / 3) }]
      : ['STEPS_APPLE_HEALTH', '23:59:59', { value: steps }],
  ]
  if (day.chance(31) < 0.1) logs.push(['STEPS_MANUAL_ADDITION', '00:00', { value: '1500' }])
  // An activity is likely on 70 of 100 days without strain and on 14 at full strain, and lasts 15
  // to 45 minutes.
  if (day.chance(32) < 0.7 * vigour) {
    const durationMins = String(15 + 5 * Math.floor(7 * day.chance(33)))
    const type = activities[Math.floor(activities.length * day.chance(34))]
    logs.push([type, '11:00', { durationMins, notes: '' }])
  }
  return logs
}

function temperatureLogs(day: DemoDay): DayLog[] {
  const reading = (celsius: number, notes = ''): LogData =>
    DAYS_IN_AMERICAN_UNITS.includes(day.daysAgo)
      ? { value: (celsius * 1.8 + 32).toFixed(1), unit: 'fahrenheit', notes }
      : { value: celsius.toFixed(1), unit: 'celsius', notes }
  const usual: DayLog = [
    'TEMPERATURE',
    '07:50',
    reading(36.3 + 0.5 * day.chance(40) + 0.4 * strainOf(day)),
  ]
  // Strain is exactly 1 only on day 2 of the cycle, as 4 or 25 days ago, so only those days have a
  // fever in the night.
  if (strainOf(day) < 1) return [usual]
  return [
    ['TEMPERATURE', '00:10', reading(37.9 + 0.6 * day.chance(41), 'Shivery. Rang the hotline.')],
    usual,
  ]
}

function weightLogs({ daysAgo, chance }: DemoDay): DayLog[] {
  // The weight falls slowly towards today: 100 days ago it was 3 kilograms higher.
  const kilograms = 66.4 + daysAgo * 0.03 + 0.6 * chance(50)
  const data: LogData = DAYS_IN_AMERICAN_UNITS.includes(daysAgo)
    ? { value: (kilograms * 2.2046).toFixed(0), unit: 'pounds' }
    : { value: kilograms.toFixed(1), unit: 'kilograms' }
  return daysAgo % 3 === 0 ? [['WEIGHT', '07:45', data]] : []
}

/**
 * The chance must stay below 1, or the place would lie past the end; 0.5 of five times gives the
 * third.
 */
const pick = (times: string[], chance: number) => times[Math.floor(times.length * chance)]

function sleepLogs(day: DemoDay): DayLog[] {
  const bed = pick(['21:50', '22:15', '22:40', '23:05', '23:45'], day.chance(60))
  const waking = pick(['05:40', '06:20', '06:45', '07:05', '07:30'], day.chance(61))
  // Gives quarters from 0 to 1: 0.75 or 1 without strain, 0 to 0.5 at its height.
  const wakeupFeeling = Math.round(2.6 * (1 - strainOf(day)) + 1.6 * day.chance(62)) / 4
  // The night began on the evening before, hence -1, but is logged on the day of waking.
  const night = { bedTime: day.momentAt(bed, -1), wakeupTime: day.momentAt(waking), wakeupFeeling }
  return [['WAKEUP_FEELING', waking, night]]
}

function bloodPressureLogs(day: DemoDay): DayLog[] {
  // Both values share one rise and so move together: 20 gives 130 over 81.
  const rise = 26 * day.chance(70) + 12 * strainOf(day)
  const data = { systolic: (110 + rise).toFixed(0), diastolic: (68 + 0.65 * rise).toFixed(0) }
  return day.daysAgo % 2 === 0 ? [['BLOOD_PRESSURE', '08:05', data]] : []
}

/** What a patient between rounds of chemotherapy logs on one day. */
export const logsOfDay = (day: DemoDay) =>
  [
    symptomLogs,
    feelingLogs,
    activityLogs,
    temperatureLogs,
    weightLogs,
    sleepLogs,
    bloodPressureLogs,
  ].flatMap((logsOfKind) => logsOfKind(day))
