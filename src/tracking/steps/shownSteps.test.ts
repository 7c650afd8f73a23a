import { stateRestored } from '@/core/storedState/actions'
import { createSignedInStore } from '@test/signedInStore'
import { getShownSteps } from './shownSteps'

test.each([
  ['GRANTED', 'GRANTED', 301, { steps: 311, provider: 'Apple Health' }],
  ['GRANTED', 'GRANTED', 300, { steps: 310, provider: 'FitBit' }],
  ['GRANTED', 'DECLINED', 200, { steps: 210, provider: 'Apple Health' }],
  ['DECLINED', 'GRANTED', 900, { steps: 310, provider: 'FitBit' }],
  ['NOT_SET', 'DECLINED', 900, { steps: 910 }],
])(
  'with the phone %s and Fitbit %s, %i steps on the phone',
  (phone, fitbit, platformSteps, shown) => {
    const store = createSignedInStore()
    const healthApps = {
      appleHealth: { permissionState: phone },
      fitbit: { permissionState: fitbit },
    }
    const steps = { platformSteps, fitbitSteps: 300, manualSteps: 10 }
    store.dispatch(stateRestored({ permissions: { healthApps }, log: { steps } }))
    expect(getShownSteps(store.getState())).toEqual(shown)
  },
)
