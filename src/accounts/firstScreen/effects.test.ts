import { globalNavigate } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { getUserDetailsRequest } from '../user/requests'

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
    fakeHttp(() => {
      answers += 1
      return { body: { email: ANN, userRole: 'CARER' }, ...(answers > 1 && answer) }
    })
    const store = createSignedInStore()
    store.dispatch(getUserDetailsRequest())
    await settled()
    expect(globalNavigate).toHaveBeenCalledWith(StackNavigatorRoute.BottomTabs)

    jest.mocked(globalNavigate).mockClear()
    store.dispatch(getUserDetailsRequest({ shouldNavigate: false }))
    await settled()
    expect(globalNavigate).not.toHaveBeenCalled()
  },
)

test('the role that a new user has chosen is saved for nobody who signs in after them', async () => {
  const account = { email: ANN, weightUnit: 'stones', temperatureUnit: 'celsius' }
  const calls = fakeHttp(({ method }) =>
    method === 'PATCH' ? new Promise<Answer>(() => {}) : { body: account },
  )
  const store = createSignedInStore()
  store.dispatch(getUserDetailsRequest({ chosenRole: 'CARER' }))
  await settled()
  store.dispatch(logUserOut())
  await settled()
  const saved = calls.filter(({ method }) => method !== 'GET').map(({ body }) => body)
  expect(saved).toEqual([{ timezone: expect.any(String) }])
})
