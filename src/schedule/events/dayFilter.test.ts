import { addDays } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { aDose, answersTo, aQuestionnaire } from '@test/scheduleRecords'
import { filterScheduleEvents } from './dayFilter'
import { formatScheduleEvents } from './items'
import type { ScheduleData } from './types'

const constants = { medicationHowToTakeMethods: [] }

describe.each(zonesAroundUtc)('in $zone', ({ zone, shortDay, longDay }) => {
  setPhoneZone(zone)

  describe.each([shortDay, longDay])('around the clock change of %s', (changeDay) => {
    const day = (days: number) => addDays(changeDay, days)

    /** On which of the days around the change an event is listed, seen at the last minute of one. */
    function daysListing(data: Partial<ScheduleData>, today = 0) {
      const items = formatScheduleEvents({ ...data, constants })
      const now = new Date(`${day(today)}T23:59`)
      return [-2, -1, 0, 1, 2].filter(
        (days) => Object.values(filterScheduleEvents(items, day(days), now)).flat().length > 0,
      )
    }

    test.each(['00:00:00.000', '23:59:59.999'])(
      'what happens at %s is on that day alone',
      (time) => {
        const moment = `${changeDay}T${time}`
        const completed = aQuestionnaire('q', day(-1), { logs: answersTo('abcdef', moment) })
        expect(daysListing({ medication_events: [aDose('d', moment)] })).toEqual([0])
        expect(daysListing({ questionnaire_events: [completed] })).toEqual([0])
      },
    )

    test.each([
      ['on its start day before it begins', -2, -1],
      ['on today from its first day', -1, -1],
      ['on today until its last day', 1, 1],
      ['on its start day once it is over', 2, -1],
    ])('an open questionnaire is %s', (_, today, listedOn) => {
      expect(daysListing({ questionnaire_events: [aQuestionnaire('q', day(-1))] }, today)).toEqual([
        listedOn,
      ])
    })

    test('a revoked consent takes an open questionnaire away, but no completed one', () => {
      const open = aQuestionnaire('q', day(-1), { dateConsentRevoked: toInstant(day(0)) })
      const completed = { ...open, logs: answersTo('abcdef', `${day(-1)}T12:00`) }
      expect(daysListing({ questionnaire_events: [open] })).toEqual([])
      expect(daysListing({ questionnaire_events: [completed] })).toEqual([-1])
    })
  })
})
