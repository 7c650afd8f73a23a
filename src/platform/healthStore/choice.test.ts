jest.mock('./googleFit', () => ({ googleFit: 'Google Fit' }))
jest.mock('./healthConnect', () => ({ healthConnect: 'Health Connect' }))

test.each([
  ['8.1.0', 'Google Fit'],
  ['13', 'Google Fit'],
  ['14', 'Health Connect'],
])('Android %s reads %s', (systemVersion, store) => {
  jest.resetModules()
  jest.doMock('../device', () => ({ device: { os: 'android', systemVersion } }))
  expect(require('./index.android').getHealthStore()).toBe(store)
})
