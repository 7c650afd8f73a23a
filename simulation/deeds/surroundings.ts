import { constantFrom } from 'fast-check'

import { HOUR } from '@/core/time/durations'
import { conditions } from '../line'
import { deed } from './deed'

export const surroundings = {
  lineIs: deed(constantFrom(...Object.keys(conditions)), async ({ line }, condition) => {
    line.condition = condition as keyof typeof conditions
  }),
  hoursPass: deed(constantFrom(0.2, 2, 7), async ({ phone }, hours) => phone.letPass(hours * HOUR)),
}
