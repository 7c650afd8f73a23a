import type { CurrentUserRecord } from '../user/types'
import { firstScreenOf } from './firstScreen'

const diagnosed = { userRole: 'PATIENT' as const, signupCancerTypes: ['BREAST'] }
const inProject = { projects: [{ projectId: '1', consentGiven: true }] }
const person = { dob: '1971-05-14' as const, gender: 'FEMALE' }

test.each<[string, Partial<CurrentUserRecord>, string]>([
  [
    'nobody without a role',
    { ...person, userRole: '', signupCancerTypes: ['BREAST'] },
    'selectRole',
  ],
  ['a patient without a diagnosis', { userRole: 'PATIENT' }, 'diagnosisDetails'],
  ['a patient with a diagnosis', { ...diagnosed, projects: [{ projectId: '1' }] }, 'app'],
  ['a patient in a project', { ...diagnosed, ...inProject, ...person }, 'app'],
  ['one whose sex is unknown', { ...diagnosed, ...inProject, dob: person.dob }, 'diagnosisDetails'],
  ['a carer', { userRole: 'CARER', ...inProject }, 'app'],
])('%s', (_, record, screen) => {
  expect(firstScreenOf({ email: 'ann@example.org', ...record })).toBe(screen)
})

test.each([
  ['PATIENT', 'programConsent'],
  ['CARER', 'app'],
  ['', 'selectRole'],
] as const)('with an invite code, the role "%s" comes to %s', (userRole, screen) => {
  expect(firstScreenOf({ email: 'ann@example.org', userRole }, true)).toBe(screen)
})
