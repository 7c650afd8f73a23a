import { buildRequest } from '@/core/requests/defineRequest'
import { submitUserProfileRequest } from './requests'

const bornLate = new Date(1971, 4, 1, 23, 30).toISOString()
const bornEarly = new Date(1971, 4, 1, 0, 30).toISOString()

test.each([['1971-05-01'], [bornLate], [bornEarly]])('%s is the first of May', (dob) => {
  const { data } = buildRequest(submitUserProfileRequest({ dob }))
  expect(data).toMatchObject({ dob: '1971-05-01' })
})
