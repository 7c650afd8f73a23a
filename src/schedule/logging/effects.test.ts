/*
 * Runs the logging effects in a signed-in store against a fake server and checks which logs are
 * sent and which doses a modal asks for afterwards. The first tests hold back the answer to an
 * un-skip, so that a log of the same dose has to wait while that of another dose passes. The last
 * ones let the log of a group fail and look at what its modal shows once the effects have settled.
 */
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import { getCurrentModal } from '@/core/modals/selectors'
import { logUserOut } from '@/core/signIn/actions'
import { toInstant } from '@/core/time/instants'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { aDose, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setLogMedicationGroup } from '../events/actions'
import { formatMedicationEvent } from '../events/items'
import { getDoseGroupInModal } from '../events/openModals'
import { logMedicationBulkRequest, unlogMedicationRequest } from '../events/requests'
import { logDose } from './actions'

const aLogOf = (medicationEventId: string) => logDose({ medicationEventId, date: 1, notes: '' })

async function logWhileUnskipping() {
  let answerUnskip: (answer: Answer) => void
  const calls = fakeHttp(
    ({ path }) =>
      new Promise((answer) => {
        // Other requests stay unanswered for good. The waiting log has the same path and replaces
        // this resolver, but by then the un-skip has its answer.
        if (path.endsWith('skipped/log')) answerUnskip = answer
      }),
  )
  const { dispatch } = createSignedInStore()
  dispatch(unlogMedicationRequest({ medicationEventId: 'skipped' }))
  dispatch(aLogOf('skipped'))
  dispatch(aLogOf('other'))
  await settled()

  const endUnskip = async (answer: Answer) => {
    answerUnskip(answer)
    await settled()
    await settled()
  }
  // An un-skip goes to the path of a log, so the method tells them apart. The dose's id is the
  // last segment but one: '.../skipped/log' gives 'skipped'.
  const logged = () =>
    calls
      .filter(({ method, path }) => method.toLowerCase() === 'post' && path.endsWith('/log'))
      .map(({ path }) => path.split('/').at(-2))
  return { dispatch, endUnskip, logged }
}

test.each<[string, Answer]>([
  ['succeeded', {}],
  ['failed', { status: 500 }],
  ['been answered with nothing', { text: '' }],
])('a log waits until the un-skip of its own dose has %s', async (_, answer) => {
  const { endUnskip, logged } = await logWhileUnskipping()
  expect(logged()).toEqual(['other'])

  await endUnskip(answer)
  expect(logged()).toEqual(['other', 'skipped'])
})

test('a waiting log is not sent after a sign-out', async () => {
  const { dispatch, endUnskip, logged } = await logWhileUnskipping()
  dispatch(logUserOut())
  await endUnskip({})
  expect(logged()).toEqual(['other'])
})

const NOW = toInstant(Date.now())
/**
 * The doses are stored before the modal that shows them is opened.
 */
const openGroupOf = (ids: string[]) => [
  setLogMedicationGroup({
    medications: ids.map((id) =>
      formatMedicationEvent(aDose(id, NOW), { medicationHowToTakeMethods: [] }),
    ),
  }),
  setCurrentModal('LOG_MEDICATION_GROUP_MODAL'),
]

test.each([
  ['is asked for again, but for the dose that has a log', 409, [], ['open']],
  ['is not asked for again if it may have been stored', 500, [], []],
  ['does not take the place of one that was opened since', 409, openGroupOf(['rest']), ['rest']],
])('a group whose log fails %s', async (_, status, since, asked) => {
  // By now the server has a log of 'logged'. 'rest' was in the group but is not part of the
  // request, so a refusal must not bring it back.
  const doses = [aDose('logged', NOW, { status: 'LOGGED' }), aDose('open', NOW), aDose('rest', NOW)]
  fakeHttp(({ path }) =>
    path.endsWith('log-many') ? { status } : { body: { ...noEvents, medication_events: doses } },
  )
  const { dispatch, getState } = createSignedInStore()
  openGroupOf(['logged', 'open', 'rest']).forEach(dispatch)
  dispatch(closeModal('LOG_MEDICATION_GROUP_MODAL'))
  const medicationEvents = ['logged', 'open'].map((id) => ({ medicationEventId: id, notes: '' }))
  dispatch(logMedicationBulkRequest({ medicationEvents, date: NOW }))
  since.forEach(dispatch)
  for (let request = 0; request < 3; request++) await settled()

  // Without an open modal nothing is being asked for, even if the store still holds the group.
  const group = getCurrentModal(getState()) && getDoseGroupInModal(getState())
  const shown = (group && group.medications) ?? []
  expect(shown.map(({ medicationEventId }) => medicationEventId)).toEqual(asked)
})
