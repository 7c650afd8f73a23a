import { runSaga, stdChannel } from 'redux-saga'

import { responseWith } from '@test/fakeHttp'
import { settled } from '@test/settled'
import { createSignedOutStore } from '@test/signedOutStore'
import { setMixpanelIdentified } from '../user/actions'
import { getUserDetailsRequest } from '../user/requests'
import { codeSaga } from './codeEffects'
import { reachAccountRequest } from './codeRequests'

test('the user counts as identified before the details are asked for', async () => {
  const sent: string[] = []
  const channel = stdChannel()
  const dispatch = ({ type }: { type: string }) => sent.push(type)
  runSaga({ channel, dispatch, getState: createSignedOutStore().getState }, codeSaga)
  const response = responseWith({})
  channel.put(reachAccountRequest.succeeded({ payload: { isSignUpFlow: false }, response }))
  await settled()

  const order: string[] = [setMixpanelIdentified.type, getUserDetailsRequest.type]
  expect(sent.filter((type) => order.includes(type))).toEqual(order)
})
