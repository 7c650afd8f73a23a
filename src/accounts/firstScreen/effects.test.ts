import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { getUserDetailsRequest } from '../user/requests'

beforeEach(forgetEverything)

test.each([
  [{ weightUnit: 'stones', temperatureUnit: 'fahrenheit' }, []],
  [{ weightUnit: 'stones' }, [{ temperatureUnit: 'celsius' }]],
  [{}, [{ weightUnit: 'kilograms' }, { temperatureUnit: 'celsius' }]],
])('an account with the units %j is given only those that it lacks', async (units, given) => {
  const calls = fakeHttp(() => ({
    body: { email: ANN, userRole: 'CARER', territory: { code: 'UK_IRE' }, ...units },
  }))
  createSignedInStore().dispatch(getUserDetailsRequest())
  await settled()
  expect(calls.filter(({ method }) => method === 'PATCH').map(({ body }) => body)).toEqual(given)
})
