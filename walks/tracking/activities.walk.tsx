import { screen } from '@testing-library/react-native'

import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { Route } from '@/core/navigation/routes'
import { I18n } from '@/i18n/I18n'
import { setSelectedLogDate } from '@/tracking/log/actions'
import { getLogsRequest } from '@/tracking/log/requests'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

async function choose(activity: string) {
  await type('Search activities', activity)
  await press(activity)
}

walk(
  'an activity gets any time of an earlier day, but none that is still to come today',
  async ({ control, dispatch }) => {
    await goTo(Route.LogSteps)
    await pressTestId('SkipActivityPermission')
    await see('Why log activities?')
    for (const [selectedDate, button, time] of [
      ['2026-06-16', 'Add manually', '21:30'],
      ['2026-06-17', 'Add an activity', '10:45'],
    ] as const) {
      await dispatch(setSelectedLogDate({ selectedDate }))
      await press(button)
      await choose('Yoga')
      await pickDate('activityTime', `2026-06-17T${time}`)
      await press('Save and continue')
      await arriveAt(Route.LogSteps)
      await see('20 mins')
      await wait(1000)
    }
    const times = (await readLogs(control)).map(({ date }) => date.slice(0, 16))
    expect(times).toEqual(['2026-06-17T10:00', '2026-06-16T21:30'])

    await press('Delete log: Yoga, 10:00')
    await press('No, keep this log')
    await wait()
    expect(await readLogs(control)).toHaveLength(2)
  },
  { signedInAs: 'empty' },
)

walk(
  'an activity of an earlier day stays with it when its form is left open over midnight',
  async ({ control, dispatch }) => {
    await goTo(Route.LogSteps)
    await pressTestId('SkipActivityPermission')
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-15' }))
    await press('Add manually')
    await choose('Yoga')
    await wait(15_000)
    await leaveAndReturn()
    await press('Save and continue')
    await arriveAt(Route.LogSteps)
    expect((await readLogs(control))[0].date).toMatch(/^2026-06-15T23:59/)
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:59:50-04:00' },
)

walk(
  'steps that could not be fetched are not taken for none, and no figure replaces them',
  async ({ control, dispatch }) => {
    await goTo(Route.Track)
    await wait()
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-16' }))
    await wait()
    await control.fail({ path: 'current/logs', status: 500 })
    await dispatch(setSelectedLogDate({ selectedDate: '2026-06-17' }))
    await goTo(Route.LogSteps)
    await pressTestId('SkipActivityPermission')
    await see(/couldn't load/)
    await see('–')
    expect(screen.queryByText('Why log activities?')).toBeNull()
    await press('Add an activity')
    await choose('Steps')
    await see(/couldn't load/)
    expect(screen.getByRole('button', { name: 'Save and continue' })).toBeDisabled()
    await control.heal()
    await press('Retry')
    expect(await screen.findByLabelText('Other steps')).toHaveDisplayValue('2500')

    await seedLogs(control, ['STEPS_MANUAL_ADDITION', '2026-06-17T09:00', { value: '4000' }])
    await dispatch(getLogsRequest({ startDate: '2026-06-17', endDate: '2026-06-17' }))
    await wait()
    expect(await screen.findByLabelText('Other steps')).toHaveDisplayValue('4000')
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      seedLogs(control, ['STEPS_MANUAL_ADDITION', '2026-06-17T08:00', { value: '2500' }]),
  },
)

walk(
  'steps by hand whose number is missing are not taken for none, and can be entered anew',
  async ({ control }) => {
    await goTo(Route.LogSteps)
    await pressTestId('SkipActivityPermission')
    await see('–')
    await press('Add an activity')
    await choose('Steps')
    expect(await screen.findByLabelText('Other steps')).toHaveDisplayValue('')
    expect(screen.getByRole('button', { name: 'Save and continue' })).toBeDisabled()
    await type('Other steps', '2500')
    await press('Save and continue')
    await see('2,500 steps')
    expect((await readLogs(control))[0].data).toEqual({ value: '2500' })
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['STEPS_MANUAL_ADDITION', '2026-06-17T08:00', {}]),
  },
)

walk(
  "steps by hand start from the day's figure and replace it",
  async ({ control }) => {
    await goTo(Route.Track)
    await see(/1.5K steps/)
    await goTo(Route.SelectActivity)
    await see('Suggested for you')
    await pressTestId('plusButton')
    await see(/find your activity on the list/)
    await press('Close')
    await wait()
    await choose('Steps')
    expect(await screen.findByLabelText('Other steps')).toHaveDisplayValue('1500')
    expect(screen.queryByText('FitBit steps')).toBeNull()
    await type('Other steps', '')
    expect(screen.getByLabelText('Other steps')).toHaveDisplayValue('0')
    await type('Other steps', 'lots')
    await press('Save and continue')
    await see(I18n.t(GENERAL_INPUT_ERROR_MESSAGE))
    await wait(1000)
    await type('Other steps', '12,6')
    await press('Save and continue')
    await see('13 steps')
    expect(await readLogs(control)).toMatchObject([{ data: { value: '13' } }])
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      seedLogs(control, ['STEPS_MANUAL_ADDITION', '2026-06-17T08:00', { value: '1500' }]),
  },
)
