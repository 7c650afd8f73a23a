import { runSaga } from 'redux-saga'

import type { Steps } from '../effects/steps'
import type { RequestAction } from '../requests/types'
import { behindSpinner } from './behindSpinner'
import { loadingReducer } from './reducer'

test('steps that break off still give the screen back', async () => {
  const lengths: number[] = []
  let state = loadingReducer(undefined, { type: 'START' })
  const dispatch = (action: RequestAction) => {
    state = loadingReducer(state, action)
    lengths.push(state.activeRequests.length)
    return action
  }

  function* breakOff(): Steps {
    throw new Error('locked')
  }
  const run = runSaga({ dispatch, onError: () => undefined }, () => behindSpinner(breakOff()))
  await expect(run.toPromise()).rejects.toThrow('locked')
  expect(lengths).toEqual([1, 0])
})
