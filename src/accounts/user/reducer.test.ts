import { responseWith } from '@test/fakeHttp'
import { userReducer } from './reducer'
import { getUserDetailsRequest, patchUserDataRequest } from './requests'
import type { CurrentUserRecord } from './types'

const ann: CurrentUserRecord = {
  email: 'Ann@Example.org',
  firstName: 'Ann',
  userRole: 'PATIENT',
  dob: '1971-05-14',
  signupActiveTreatments: ['CHEMOTHERAPY'],
  disableNotes: { symptoms: true },
  projects: [{ projectId: 'p1' }],
  weightUnit: 'stones',
}

const initial = userReducer(undefined, { type: 'START' })
const read = (record: CurrentUserRecord, state = initial) =>
  userReducer(
    state,
    getUserDetailsRequest.succeeded({ payload: {}, response: responseWith(record) }),
  )

test('the record fills the slice under its own names, and leaves the address of the tokens', () => {
  expect(read(ann, { ...initial, email: 'ann@example.org', isNewUser: true })).toMatchObject({
    email: 'ann@example.org',
    role: 'PATIENT',
    dateOfBirth: '1971-05-14',
    hasNoActiveTreatments: false,
    isNewUser: false,
    weightUnit: 'stones',
  })
})

test('what the record no longer holds is gone from the slice too', () => {
  expect(read({ email: ann.email }, read(ann))).toMatchObject({
    firstName: '',
    role: '',
    dateOfBirth: null,
    hasNoActiveTreatments: true,
    disableNotes: {},
    projects: [],
    weightUnit: '',
  })
})

test('the answer to a change, which names neither the hidden notes nor the role, leaves them', () => {
  const response = responseWith({ email: ann.email, firstName: 'Anna' })
  const changed = userReducer(read(ann), patchUserDataRequest.succeeded({ payload: {}, response }))
  expect(changed).toMatchObject({
    firstName: 'Anna',
    role: 'PATIENT',
    disableNotes: { symptoms: true },
  })
})
