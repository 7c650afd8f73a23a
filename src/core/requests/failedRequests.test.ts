import { logUserOut } from '../signIn/actions'
import { failedRequestsReducer } from './failedRequests'

it.each([
  ['fails', ['GET_A_FAILED'], true],
  ['is being tried again', ['GET_A_FAILED', 'GET_A_REQUEST'], true],
  ['succeeds at the third try', ['GET_A_FAILED', 'GET_A_FAILED', 'GET_A_SUCCESS'], false],
  ['fails, and another succeeds', ['GET_A_FAILED', 'GET_B_SUCCESS'], true],
  ['failed before a sign-out', ['GET_A_FAILED', logUserOut.type], false],
])('knows whether a request counts as failed when it %s', (_, types, failed) => {
  const state = types.map((type) => ({ type })).reduce(failedRequestsReducer, {})
  expect(!!state.GET_A_REQUEST).toBe(failed)
})

it('takes no notice of a run that times out after a later one has begun', () => {
  const late = { type: 'GET_A_FAILED', payload: { isOvertaken: true } }
  expect(failedRequestsReducer({}, late)).toEqual({})
})
