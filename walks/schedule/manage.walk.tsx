/*
 * Opens the tab that manages the schedule and follows its ways to a cycle, a medication that has
 * ended, and the pages for changing or adding one. The first walk uses the demo account, the
 * others start from an empty one and add what they need.
 */
import { screen, waitFor } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { carePlan } from '@e2e/schedule/carePlan'
import { arriveAt, goTo, press, pressTestId, see } from '@walks/support/person'
import { walk } from '@walks/support/walk'

walk(
  'a cycle is delayed, and its medication opened in the form',
  async () => {
    await goTo(Route.ManageSchedule)
    await press(/Capecitabine/)
    await see('Cycles 1-3')
    await press(/Cycle 5/)
    await see('You are editing the start date of the cycle 5.')
    await press('Save')
    await press('Confirm')
    await arriveAt(Route.ManageSchedule)

    await press(/Capecitabine/)
    await press('Edit medication details')
    await arriveAt(Route.Medication)
  },
  { signedInAs: 'demo' },
)

walk(
  'a medication that has ended is read and deleted',
  async () => {
    await goTo(Route.ManageSchedule)
    await pressTestId('medicationsSeeAll')
    // The end date has passed, so the medication is listed as completed and not as current.
    await see('You have no current medications')
    await press(/Prednisolone/)
    await see('You stopped taking Prednisolone on the 10 Jun 2026.')
    await see('Days in a cycle: 21')
    // The schedule gives the length of a cycle but not how many there are, so that line must be
    // left out.
    expect(screen.queryByText(/Number of cycles/)).toBeNull()
    await press(/If adding this medication was a mistake/)
    await press('Yes, delete this medication')
    await see('You have no completed medications')
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addMedication({
        name: 'Prednisolone',
        frequency: 'CYCLIC',
        endDate: '2026-06-10',
        schedule: { days: [0, 1], times: ['08:00'] },
        recurringSchedule: { lengthDays: 21 },
      }),
  },
)

walk(
  'the tab shows five appointments, and leads to a new medication',
  async () => {
    await goTo(Route.ManageSchedule)
    // Six appointments are added, so the count shows that the list stops at five.
    await waitFor(() => expect(screen.getAllByText(/Jul 2026/)).toHaveLength(5))
    await press('Add medication')
    await arriveAt(Route.SelectMedication)
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      Promise.all(
        [1, 2, 3, 4, 5, 6].map((day) =>
          carePlan(control).addAppointment({ startDate: `2026-07-0${day}T14:00:00.000Z` }),
        ),
      ),
  },
)
