import { toInstant } from '@/core/time/instants'
import { toLogTime } from '@/core/time/logTime'
import { setPhoneZone } from '@test/phoneZone'
import { withDay } from '../../log/logDates'
import { symptomInformationValidationSchema, withTimeOfDay } from './symptomTime'

const local = (clock: string) => new Date(`2026-${clock}`)

describe.each(['America/New_York', 'Pacific/Auckland'])('in %s', (zone) => {
  setPhoneZone(zone)

  test.each([
    ['the present minute', '06-17T08:00', '06-17T10:00:45', undefined],
    ['the next minute', '06-17T08:00', '06-17T10:01', 'time'],
    ['a late time yesterday', '06-16T08:00', '06-17T23:00', undefined],
    ["yesterday's late time, moved to today", '06-17T08:00', '06-16T23:00', 'time'],
    ['a day picked at a later hour of today', '06-17T23:00', '06-17T09:00', undefined],
    ['tomorrow', '06-18T00:00', '06-17T09:00', 'date'],
  ])('at 10:00, %s', async (_, date, time, wrongField) => {
    const values = { date: toInstant(local(date)), time: toInstant(local(time)) }
    const refusal = await symptomInformationValidationSchema(local('06-17T10:00:10'))
      .validate(values)
      .catch((error) => error)
    expect(refusal.path).toBe(wrongField)
  })

  test('a picked day keeps the time of day over a clock change, a picked time the day and seconds', () => {
    const moment = local('06-17T23:30:45')
    expect(toLogTime(withDay(moment, local('01-05T02:00')))).toBe('2026-01-05T23:30:45.000Z')
    expect(toLogTime(withTimeOfDay(moment, local('01-05T02:10')))).toBe('2026-06-17T02:10:45.000Z')
  })
})
