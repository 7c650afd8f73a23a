import { toInstant } from '@/core/time/instants'
import { setPhoneZone } from '@test/phoneZone'
import { symptomInformationValidationSchema } from './symptomTime'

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
})
