import { Text } from 'react-native'

import { modalsScheme } from '@/app/modalsScheme'
import { closeModal, setModal } from '@/core/modals/actions'
import { see } from '@walks/support/person'
import { walk } from '@walks/support/walk'

function Broken(): never {
  throw new Error('The modal is broken')
}
const Next = () => <Text>The next modal</Text>

const scheme = { ...modalsScheme }
afterEach(() => Object.assign(modalsScheme, scheme))

describe.each([
  ['throws', () => Broken, /The modal is broken/],
  ['has no component', undefined, /SYMPTOM_MODAL has no component/],
])('a modal that %s', (_, SYMPTOM_MODAL, mistake) => {
  walk(
    'is reported and blocks nothing, also when it is queued twice',
    async ({ dispatch, getState, reported }) => {
      Object.assign(modalsScheme, {
        SYMPTOM_MODAL,
        FEELING_MODAL: () => Next,
        EQ5D_MODAL: () => Next,
      })
      for (const id of ['EQ5D_MODAL', 'SYMPTOM_MODAL', 'SYMPTOM_MODAL', 'FEELING_MODAL'] as const) {
        await dispatch(setModal(id))
      }
      await dispatch(closeModal('EQ5D_MODAL'))
      await see('The next modal')
      expect(getState().modals.modalsList).toEqual(['FEELING_MODAL'])
      expect(reported.map(String)).toEqual(
        [mistake, mistake].map((text) => expect.stringMatching(text)),
      )
    },
    { signedInAs: 'empty', withMistake: mistake },
  )
})

describe.each([
  ['IN_APP_REVIEW_MODAL', /Would you like to rate/],
  ['IN_APP_CSAT_MODAL', /How satisfied are you/],
  ['BIOMETRICS_AVAILABILITY_MODAL', 'Biometry settings'],
  ['SESSION_EXPIRATION_MODAL', 'Session has expired!'],
  ['APP_VERSION_MODAL', 'Update your app'],
] as const)('%s', (id, text) => {
  walk(
    'is drawn over the signed-in app',
    async ({ dispatch }) => {
      await dispatch(setModal(id))
      await see(text)
    },
    { signedInAs: 'empty' },
  )
})
