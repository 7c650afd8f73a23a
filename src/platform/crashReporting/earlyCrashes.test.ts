import { reportEarlyCrashes } from './earlyCrashes'

const crash = new Error('at start')
const endApp = jest.fn()
const settled = () => new Promise((resolve) => setTimeout(resolve))

beforeEach(() => {
  endApp.mockClear()
  ErrorUtils.setGlobalHandler(endApp)
})

test('a crash at start is reported by the library before it ends the app', async () => {
  const reported = jest.fn()
  reportEarlyCrashes(async () => {
    const next = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      reported(error)
      next(error, isFatal)
    })
  })
  ErrorUtils.getGlobalHandler()(crash, true)
  await settled()

  expect(reported.mock.calls).toEqual([[crash]])
  expect(endApp.mock.calls).toEqual([[crash, true]])
})

test('a crash ends the app also when the library cannot load', async () => {
  reportEarlyCrashes(async () => {
    throw new Error('no library')
  })
  ErrorUtils.getGlobalHandler()(crash, true)
  await settled()

  expect(endApp.mock.calls).toEqual([[crash, true]])
})
