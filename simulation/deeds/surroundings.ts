import { constant, constantFrom } from 'fast-check'

import { HOUR } from '@/core/time/durations'
import { conditions } from '../line'
import type { Condition } from '../line'
import { deed } from './deed'

const hours = constantFrom(0.2, 2, 7, 20)

export const surroundings = {
  lineIs: deed(constantFrom(...(Object.keys(conditions) as Condition[])), async ({ line }, now) => {
    line.condition = now
  }),
  hoursPass: deed(hours, (patient, passed) => patient.waits(passed * HOUR)),
  opensLists: deed(constant(undefined), (patient) => patient.opensLists()),
  returnsAfterHours: deed(hours, (patient, away) => patient.returnsAfter(away * HOUR)),
  restartsAfterHours: deed(hours, (patient, away) => patient.restartsAfter(away * HOUR)),
}
