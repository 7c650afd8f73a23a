import { screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { readLogs } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, leaveAndReturn, press, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const { email } = patients.empty
const ACCOUNT = { path: 'api/v1/current', method: 'PATCH', times: 1 }

const changeElsewhere = (control: Control, units: object) =>
  control.changeAccount(email, { record: { email, ...units } })

async function chooseUnit(row: RegExp, unit: string) {
  await press(/unit in Settings/, 'link')
  await press(row)
  await press(unit, 'menuitem')
  await press('Back')
}

walk(
  'a weight typed in kilograms is stored as such, after a change of unit on another phone and one whose answer is lost',
  async ({ control }) => {
    await goTo(Route.LogWeight)
    await type('Weight', '70')
    await see('kg')
    await changeElsewhere(control, { weightUnit: 'pounds' })
    await leaveAndReturn()
    await screen.findByDisplayValue('154')

    await control.fail({ ...ACCOUNT, status: 500 })
    await chooseUnit(/^Weight/, 'Stones (st, lbs)')
    await changeElsewhere(control, { weightUnit: 'stones' })
    await screen.findByDisplayValue('11')
    await press('Save')
    await arriveAt(Route.WeightLogsList)
    expect(await readLogs(control)).toMatchObject([{ data: { value: 154, unit: 'stones' } }])
  },
  { signedInAs: 'empty' },
)

walk(
  'a temperature that is saved while its unit changes is stored in the new one',
  async ({ control }) => {
    await goTo(Route.LogTemperature)
    await type('What is your temperature?', '37.2')
    await control.fail({ ...ACCOUNT, delay: 3000 })
    await chooseUnit(/^Temperature/, 'Fahrenheit (°F)')
    await see('°C')
    await press('Save')
    await wait(2000)
    expect(await readLogs(control)).toEqual([])
    await arriveAt(Route.TemperatureLogsList)
    await see('99.0 °F')
    expect(await readLogs(control)).toMatchObject([{ data: { value: '99.0', unit: 'fahrenheit' } }])
  },
  { signedInAs: 'empty' },
)
