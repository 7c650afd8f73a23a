/*
 * Picks a translation key and its options that together say how often a medication is taken. The
 * switch in frequency chooses a helper by kind, and each helper settles the finer wording, such as
 * singular or plural. An empty object means that there is nothing to say, so callers must allow
 * for a missing key.
 */
import { DAYS_IN_A_WEEK } from '@/core/time/days'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import type { MedicationRecord } from '../carePlan/types'
import { weekDaysInWords } from '../carePlan/weekDays'

const texts = 'app.common.accordion.medication'

type Sentence = { frequencyString?: TranslationKey; frequencyOptions?: TextOptions }

const sentence = (frequencyString: TranslationKey, frequencyOptions?: TextOptions): Sentence => ({
  frequencyString,
  frequencyOptions,
})

/**
 * Compares the spread with the count, so order does not matter: 7, 5, 6 gives 7 - 5 = 2 = 3 - 1.
 * The days must be distinct. A single day does not count as a run and is listed by its number
 * instead.
 */
const areConsecutiveNumbers = (days: number[]) =>
  days.length > 1 && Math.max(...days) - Math.min(...days) === days.length - 1

/**
 * Gives 8 for 56 days, false for 3, and 0 for 0; the last two are both falsy and make the caller
 * fall back to days.
 */
const getWeeksTimes = (days: number) => days % DAYS_IN_A_WEEK === 0 && days / DAYS_IN_A_WEEK

const daily = (times: number) =>
  times > 1 ? sentence(`${texts}.multipleDaily`, { times }) : sentence(`${texts}.daily`)

const inCycles = (days: number[], lengthDays: number) =>
  areConsecutiveNumbers(days)
    ? sentence(`${texts}.cycle`, { daysOn: days.length, daysOff: lengthDays - days.length })
    : sentence(`${texts}.customCycle`, {
        daysCycle: lengthDays,
        // People count the days of a cycle from 1, the backend from 0.
        takenDays: days.map((day) => day + 1).join(','),
      })

/**
 * Weekdays that cannot be put into words leave an empty result, as the tests show for day 7 alone.
 */
function onWeekdays(days: number[]) {
  const weekDays = weekDaysInWords(days)
  return weekDays ? sentence(`${texts}.specificDays`, { weekDays }) : {}
}

function everyFewDays(days: number) {
  const weeks = getWeeksTimes(days)
  if (!weeks) return sentence(`${texts}.intervalsDays.days`, { times: days })
  return sentence(`${texts}.intervalsDays.${weeks > 1 ? 'weeks' : 'week'}`, { times: weeks })
}

const everyFewMonths = (months: number) =>
  sentence(`${texts}.intervalsDays.${months > 1 ? 'months' : 'month'}`, { times: months })

/** How often a medication is taken, in a sentence; none for a frequency that this version lacks. */
export function frequency(medication: MedicationRecord): Sentence {
  const { schedule, recurringSchedule } = medication
  const days = schedule?.days ?? []
  switch (medication.frequency) {
    case 'AS_NEEDED':
      return sentence(`${texts}.asNeeded`)
    case 'DAILY':
      // A missing list of times counts as once a day, and so does an empty one, since 0 is not
      // above 1.
      return daily(schedule?.times?.length ?? 1)
    case 'CYCLIC':
      return recurringSchedule ? inCycles(days, recurringSchedule.lengthDays) : {}
    case 'SPECIFIC_DAYS':
      return onWeekdays(days)
    case 'INTERVAL_DAYS':
      // Just the first entry matters here: it holds the length of the interval, not a day's index.
      return days.length > 0 ? everyFewDays(days[0]) : {}
    case 'INTERVAL_MONTHS':
      return everyFewMonths(schedule?.months ?? 1)
    // Reached at runtime when a record carries a kind outside the cases above, such as HOURLY in
    // the tests.
    default:
      return {}
  }
}
