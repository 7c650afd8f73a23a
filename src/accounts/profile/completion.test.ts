import { stateRestored } from '@/core/storedState/actions'
import { HOUR } from '@/core/time/durations'
import { createSignedInStore } from '@test/signedInStore'
import { getIsProfileCompleted, isBasicProfileDataCompleted } from './completion'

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

test.each<[Profile, boolean, boolean]>([
  [{}, true, true],
  [{ cancerTypes: [] }, true, false],
  [{ cancerTypes: [lung, { cancerType: 'BONE', cancerStage: 'NA' }] }, false, true],
  [{ ethnicity: 'UNKNOWN_TO_THE_APP' }, false, true],
  [{ gender: '', hoursOld: 71 }, false, false],
  [{ gender: '', hoursOld: 72 }, true, false],
  [{ ethnicity: '', hoursOld: null }, false, false],
])('a profile with %j is complete: %s, and enough for a programme: %s', (profile, ...expected) => {
  const state = stateWith(profile)
  expect([getIsProfileCompleted(state, NOW), isBasicProfileDataCompleted(state)]).toEqual(expected)
})
