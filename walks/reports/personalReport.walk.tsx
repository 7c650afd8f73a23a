/*
 * Walks through asking for a copy of the personal report from the daily schedule. It first cancels
 * a request that lacks a period, then sends a complete one, and at last looks at another day.
 */
import { screen, userEvent } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import { goTo, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const LINK = 'Get a copy of your report'
const tap = async (text: string | RegExp) => userEvent.press((await see(text))[0])

walk(
  'a report is offered on the day of an appointment, and needs a period',
  async ({ control, dispatch, getState }) => {
    await goTo(Route.DailySchedule)
    await press(LINK)
    await tap(/select summary period/)
    // The second tap leaves the field with nothing chosen, which brings up the error.
    await tap(/select summary period/)
    await see('Summary previous is required')
    await press('Cancel')
    await wait()
    expect(await control.requests()).not.toContain('POST /api/v1/reports/export')

    await press(LINK)
    await tap(/select summary period/)
    await tap('1 week')
    await wait()
    await press('Send report')
    await see('Your report was sent successfully!')
    // Nothing is pressed: the message of success has to close by itself.
    await wait(4500)
    expect(getState().modals.currentModal).toBeNull()

    await dispatch(setSelectedScheduleDate({ selectedDate: '2026-06-18' }))
    // Waits for the new day to show before looking for the link. That day has an appointment too,
    // yet offers no report.
    await see('At Ward 3')
    expect(screen.queryByText(LINK)).toBeNull()
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await carePlan(control).addAppointment({ startDate: '2026-06-17T18:00Z' })
      await carePlan(control).addAppointment({ startDate: '2026-06-18T18:00Z', location: 'Ward 3' })
    },
  },
)
