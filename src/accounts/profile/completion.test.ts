import { stateRestored } from '@/core/storedState/actions'
import { HOUR } from '@/core/time/durations'
import { createSignedInStore } from '@test/signedInStore'
import { getIsProfileCompleted } from './completion'

const NOW = Date.parse('2026-06-17T12:00Z')
const lung = { cancerType: 'LUNG', cancerStage: 'STAGE_2', diagnosisDate: '2026-01-15' }
const person = { dateOfBirth: '1971-05-14', gender: 'FEMALE', ethnicity: 'ARAB' }

type Profile = { cancerTypes?: object[]; hoursOld?: number | null } & Partial<typeof person>

function stateWith({ cancerTypes = [lung], hoursOld = 1, ...personal }: Profile) {
  const store = createSignedInStore()
  const dateCreated = hoursOld && new Date(NOW - hoursOld * HOUR).toISOString()
  const completeProfile = { cancerTypes, personalData: { ...person, ...personal } }
  store.dispatch(stateRestored({ user: { dateCreated }, completeProfile }))
  return store.getState()
}

test.each<[Profile, boolean]>([
  [{}, true],
  [{ cancerTypes: [] }, true],
  [{ cancerTypes: [lung, { cancerType: 'BONE', cancerStage: 'NA' }] }, false],
  [{ ethnicity: 'UNKNOWN_TO_THE_APP' }, false],
  [{ gender: '', hoursOld: 71 }, false],
  [{ gender: '', hoursOld: 72 }, true],
  [{ ethnicity: '', hoursOld: null }, false],
])('a profile with %j is complete: %s', (profile, expected) => {
  expect(getIsProfileCompleted(stateWith(profile), NOW)).toBe(expected)
})
