import { accountChange } from './accountChange'

const opening = { firstName: 'Ann', lastName: 'Lee', userEmail: 'ann@example.org' }

test.each([
  [{ firstName: ' Anna ' }, { firstName: ' Anna ' }],
  [{ userEmail: 'Ann.Lee@Example.org' }, { userEmail: 'ann.lee@example.org' }],
  [{ userEmail: 'ANN@example.org' }, {}],
])('typing %j sends %j', (typed, sent) => {
  expect(accountChange({ ...opening, ...typed }, opening)).toEqual(sent)
})
