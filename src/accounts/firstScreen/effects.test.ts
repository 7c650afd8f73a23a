import { globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { getUserDetailsRequest, setUserFlagsRequest } from '../user/requests'

jest.mock('@/core/navigation/globalNavigation')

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

test.each([{ status: 200 }, { status: 500 }])(
  'the account leads into the app, and when read again leads nobody out of what they are at: %j',
  async (answer) => {
    let answers = 0
    fakeHttp(({ method }) => {
      if (method === 'POST') return { body: {} }
      answers += 1
      return { body: { email: ANN, userRole: 'CARER' }, ...(answers > 1 && answer) }
    })
    const store = createSignedInStore()
    store.dispatch(getUserDetailsRequest())
    await settled()
    expect(globalNavigate).toHaveBeenCalledWith(StackNavigatorRoute.BottomTabs)

    jest.mocked(globalNavigate).mockClear()
    store.dispatch(setUserFlagsRequest({ flags: [] }))
    for (let turn = 0; turn < 3; turn += 1) await settled()
    expect(globalNavigate).not.toHaveBeenCalled()
  },
)
