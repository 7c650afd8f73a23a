import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedOutStore } from '@test/signedOutStore'
import { defineRequest } from './defineRequest'
import type { RequestDescriptor } from './types'
import { api } from './url'

const timezone = 'America/New_York'

const sendRequest = defineRequest<RequestDescriptor, object>(
  'SEND_ANYTHING_REQUEST',
  (descriptor) => descriptor,
)

async function send(descriptor: RequestDescriptor) {
  const calls = fakeHttp(() => ({}))
  createSignedOutStore().dispatch(sendRequest(descriptor))
  await settled()
  return calls[0]
}

beforeEach(forgetEverything)

const lived = defineRequest<object, object>(
  'LIVED_REQUEST',
  (data) => ({ method: 'post', url: api`api/v1/logs`, data }),
  { inHomeZone: true },
)

test.each([
  ['a body', { dose: 1, timezone: 'UTC' }, { dose: 1, timezone }],
  [
    'each entry of a list',
    [{ id: 1 }, { id: 2 }],
    [
      { id: 1, timezone },
      { id: 2, timezone },
    ],
  ],
])('the home zone goes along in %s', async (_, data, sent) => {
  const calls = fakeHttp(() => ({}))
  createSignedOutStore().dispatch(lived(data))
  await settled()
  expect(calls[0].body).toEqual(sent)
})

test('a request sends all of its payload but what steers the app', async () => {
  const calls = fakeHttp(() => ({}))
  const payload = { dose: 1, isWaitedFor: true, failsQuietly: true, accessToken: 'token' }
  createSignedOutStore().dispatch(lived(payload))
  await settled()
  expect(calls[0].body).toEqual({ dose: 1, timezone })
})

test('what is inserted into an address stays in its place', async () => {
  const search = 'C# & pain/50%?page=9'
  const { path } = await send({
    url: api`api/v1/articles/${search}`,
    params: { search, page: 1, tag: undefined },
  })
  const { pathname, searchParams } = new URL(path, 'https://api.test')
  expect(pathname.split('/').map(decodeURIComponent)).toEqual(['', 'api', 'v1', 'articles', search])
  expect([...searchParams]).toEqual([
    ['search', search],
    ['page', '1'],
  ])
})

test('parameters join a query that the address has already', async () => {
  const { path } = await send({ url: api`api/v1/articles?tag=${'pain'}`, params: { page: 2 } })
  expect(path).toBe('api/v1/articles?tag=pain&page=2')
})

test('a request that nobody defined fails without being sent', async () => {
  const calls = fakeHttp(() => ({}))
  const store = createSignedOutStore()
  store.dispatch({ type: 'GET_THE_MOON_REQUEST' })
  await settled()
  expect(calls).toEqual([])
  expect(store.getState().error).toMatchObject({
    failedActionType: 'GET_THE_MOON_FAILED',
    status: 'WATCH_REQUEST',
  })
})
