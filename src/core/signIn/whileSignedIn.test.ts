import { runSaga, stdChannel } from 'redux-saga'

import { put, takeFirst } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from './actions'
import { whileSignedIn } from './whileSignedIn'

test('steps that hear of the sign-out themselves go no further', () => {
  const dispatch = jest.fn()
  const channel = stdChannel()
  function* saveOnceAnswered(): Steps {
    yield* takeFirst(logUserOut)
    yield* put({ type: 'SAVE' })
  }
  runSaga({ channel, dispatch }, () => whileSignedIn(saveOnceAnswered()))
  channel.put(logUserOut())
  expect(dispatch).not.toHaveBeenCalled()
})
