import { screen } from '@testing-library/react-native'

import { setModal } from '@/core/modals/actions'
import { Route } from '@/core/navigation/routes'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

walk(
  'the daily log shows what is chosen, turns its advice once a day, and locks a day to come',
  async ({ dispatch, getState }) => {
    await goTo(Route.Track)
    await see(/% in control/)
    await press('Choose what to track')
    await pressTestId('switch-SLEEP')
    await press('Cancel')
    await see(/min last log/)
    await wait()
    expect(getState().log.advice.index).toBe(1)

    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-18' }))
    expect(screen.getByTestId('logListItem_FEELING')).toBeDisabled()
  },
  { signedInAs: 'demo' },
)

walk(
  'a day whose logs do not come is not taken for one without logs',
  async ({ control }) => {
    await control.fail({ path: 'logs/types', delay: 50_000 })
    await goTo(Route.Track)
    await see('How are you?')
    await wait(5500)
    await see(/couldn't load this day/)
    await press('Symptoms')
    await see(/couldn't load this day/)
    expect(screen.queryByText('Why log symptoms?')).toBeNull()
    await press('Retry')
    await see('Why log symptoms?')
    await goTo(Route.Track)
    await see('25% in control')
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull()
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['FEELING', '2026-06-17T00:10', { value: '0.25' }]),
  },
)

for (const [place, leave, comeBack] of [
  ['screen', () => goTo(Route.ReportsRoot), () => goTo(Route.Track)],
  ['app', wait, leaveAndReturn],
] as const) {
  walk(
    `a return from another ${place} to a day that could not be fetched asks for it once`,
    async ({ control }) => {
      await control.fail({ path: 'current/logs', status: 500 })
      await goTo(Route.Track)
      await see(/couldn't load this day/)
      await leave()
      await wait()
      await control.heal()
      await control.forgetRequests()
      await comeBack()
      await see('25% in control')
      await wait()
      const asked = (await control.requests()).filter((request) => request.includes('current/logs'))
      expect(asked).toHaveLength(1)
    },
    {
      signedInAs: 'empty',
      prepare: (control) => seedLogs(control, ['FEELING', '2026-06-17T00:10', { value: '0.25' }]),
    },
  )
}

walk(
  'a struggling patient keeps a feeling, logs another and is led to the articles',
  async ({ control }) => {
    await goTo(Route.Track)
    await press('25% in control')
    await see('00:10')
    await press('Delete log: 00:10')
    await press('No, keep this log')
    await wait()
    await press('Log how you feel')
    await press('Save and continue')
    await press('Read stress management tips')
    await arriveAt(Route.Articles)
    await see('Finding calm in one breath')
    expect(screen.getByTestId('activeTag')).toHaveTextContent('STRESS')
    expect((await readLogs(control)).map(({ data }) => data.value)).toEqual(['0.25', '0.25'])
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['FEELING', '2026-06-17T00:10', { value: '0.25' }]),
  },
)

walk(
  'the feeling prompt logs for now, whichever day is selected',
  async ({ control, dispatch, getState }) => {
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-10' }))
    await dispatch(setModal('FEELING_MODAL'))
    await see('Tell us how you are coping today?')
    await press('Save')
    await wait()
    expect(await readLogs(control)).toMatchObject([
      { date: expect.stringMatching(/^2026-06-17T10:00/), data: { value: '0.50' } },
    ])
    expect(getState().modals.currentModal).toBeNull()
  },
  { signedInAs: 'empty' },
)
