import { object, string } from 'yup'

import { isDateAfter } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { isInLaterMinute, setTimeToDate } from '@/core/time/instants'

export type SymptomFormValues = { date: string; time: string }

const IN_THE_FUTURE = 'app.logs.logSymptomInformation.errors.time'

/** The seconds are not the user's choice, and must not carry the present minute into the future. */
export const notAfter = (moment: Date, now: Date) => (moment > now ? now : moment)

/** The time is judged on the day that is picked: 23:00 is fine yesterday, and not yet today. */
export const symptomInformationValidationSchema = (now: DateLike) =>
  object({
    date: string()
      .defined()
      .test('day', IN_THE_FUTURE, (date) => !isDateAfter(date, now)),
    time: string()
      .defined()
      .test('time', IN_THE_FUTURE, (time, { parent: { date } }) => {
        const isLater = isInLaterMinute(setTimeToDate(date, time), now)
        return !isLater || isDateAfter(date, now)
      }),
  })
