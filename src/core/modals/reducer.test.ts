import { logUserOut } from '../signIn/actions'
import { closeModal, setCurrentModal, setModal } from './actions'
import { modalsReducer } from './reducer'

const TIMEZONE = 'TIMEZONE_MODAL'
const QUESTIONNAIRE = 'EQ5D_MODAL'
const SYMPTOM = 'SYMPTOM_MODAL'
const DOSE = 'LOG_MEDICATION_MODAL'
const REVIEW = 'IN_APP_REVIEW_MODAL'
const FEELING = 'FEELING_MODAL'

test.each([
  ['a modal waits for those before it', [setModal(DOSE), setModal(TIMEZONE)], [DOSE, TIMEZONE]],
  ['a queued modal is not asked for twice', [setModal(DOSE), setModal(DOSE)], [DOSE]],
  ['but the symptom prompt is', [setModal(SYMPTOM), setModal(SYMPTOM)], [SYMPTOM, SYMPTOM]],
  ['though never by priority', [setModal(SYMPTOM), setCurrentModal(SYMPTOM)], [SYMPTOM]],
  [
    'an urgent modal takes the screen',
    [setModal(DOSE), setCurrentModal(TIMEZONE)],
    [TIMEZONE, DOSE],
  ],
  [
    'a less urgent one waits',
    [setCurrentModal(TIMEZONE), setCurrentModal(QUESTIONNAIRE)],
    [TIMEZONE, QUESTIONNAIRE],
  ],
  [
    'equals keep their order',
    [setCurrentModal(REVIEW), setCurrentModal(FEELING)],
    [REVIEW, FEELING],
  ],
  [
    'the first less urgent one gives way, whatever stands behind it',
    [setModal(DOSE), setModal(QUESTIONNAIRE), setCurrentModal(SYMPTOM)],
    [SYMPTOM, DOSE, QUESTIONNAIRE],
  ],
  ['a waiting modal is withdrawn', [setModal(DOSE), setModal(REVIEW), closeModal(REVIEW)], [DOSE]],
  [
    'one close ends one prompt',
    [setModal(SYMPTOM), setModal(SYMPTOM), closeModal(SYMPTOM)],
    [SYMPTOM],
  ],
  ['the next modal follows', [setModal(DOSE), setModal(REVIEW), closeModal(DOSE)], [REVIEW]],
  ['a modal that is not queued is not closed', [setModal(DOSE), closeModal(REVIEW)], [DOSE]],
  ['a sign-out leaves nothing', [setModal(DOSE), setModal(REVIEW), logUserOut()], []],
])('%s', (_, actions, queue) => {
  const state = actions.reduce(modalsReducer, modalsReducer(undefined, { type: 'START' }))
  expect(state).toEqual({ modalsList: queue, currentModal: queue[0] ?? null })
})
