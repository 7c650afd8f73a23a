import { editMedicationRequest, getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { getAllMedications } from '@/schedule/carePlan/selectors'
import type { MedicationRecord } from '@/schedule/carePlan/types'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { aMedication } from '@test/scheduleRecords'
import { senderTo } from '@test/senderTo'
import { createSignedInStore } from '@test/signedInStore'
import { GENERAL_IN_DOUBT_MESSAGE } from '../errors/messages'
import { getErrorMessage } from '../errors/selectors'
import { globalIsAt } from '../navigation/globalNavigation'
import { logUserOut } from '../signIn/actions'
import { changeConfirmed } from './recordChangeEffects'

jest.mock('../navigation/globalNavigation')

beforeEach(() => jest.mocked(globalIsAt).mockReturnValue(false))

/** Adds a word to the notes that are there, as far as there is room. */
const note = (word: string, onEnd?: () => void) =>
  changeConfirmed({
    fetch: getAllMedicationsRequest(),
    save([{ notes }]: MedicationRecord[]) {
      const medicationData = { notes: notes + word }
      return word ? editMedicationRequest({ medicationId: 'm1', medicationData }) : undefined
    },
    onEnd,
  })

/**
 * A backend that holds one medication, and gives the answers first that the test has for its list. Its
 * answer to a note that ends with a question mark gets lost.
 */
function start(...lists: (Answer | Promise<Answer>)[]) {
  let record = aMedication()
  const calls = fakeHttp(({ method, body, path }) => {
    if (method === 'PATCH') record = { ...record, notes: (body as MedicationRecord).notes }
    if (path === 'api/v1/current/medications') return lists.shift() ?? { body: [record] }
    if (record.notes.endsWith('?')) return { status: 504 }
    return { body: method === 'PATCH' ? record : {} }
  })
  const store = createSignedInStore()
  const patches = () => calls.filter(({ method }) => method === 'PATCH').length
  return { send: senderTo(store), patches, notes: () => record.notes }
}

test('a change is made of its own answer, although the app has asked again since', async () => {
  const late = lateAnswer<Answer>()
  const { send, notes } = start(late.answer)
  await send(note('b'), getAllMedicationsRequest())
  late.give({ body: [aMedication({ notes: 'a' })] })
  await send({ type: 'MOMENT' })
  expect(notes()).toBe('ab')
})

test('of two changes the second is made of what the first has left', async () => {
  const late = lateAnswer<Answer>()
  const { send, notes } = start(late.answer)
  await send(note('a'), note('b'))
  late.give({ body: [aMedication()] })
  await send({ type: 'MOMENT' }, { type: 'MOMENT' })
  expect(notes()).toBe('ab')
})

test.each([
  ['whose record cannot be fetched', { status: 500 }, 'a'],
  ['that breaks a rule by now', { body: [aMedication()] }, ''],
])('a change %s is not sent, and the user is told', async (_, list, word) => {
  const onEnd = jest.fn()
  const { send, patches } = start(list)
  const state = await send(note(word, onEnd))
  expect([patches(), onEnd.mock.calls.length]).toEqual([0, 1])
  expect(getErrorMessage(state)).toBeTruthy()
})

test('a change that was stored without an answer is said to be there perhaps, and is known to the open form', async () => {
  const { send } = start()
  const state = await send(note('b?'))
  expect(getErrorMessage(state)).toBe(GENERAL_IN_DOUBT_MESSAGE)
  expect(getAllMedications(await send({ type: 'MOMENT' }))[0].notes).toBe('b?')
})

test('no change outlives the sign-in, not even one that waits for its turn', async () => {
  const late = lateAnswer<Answer>()
  const { send, patches } = start(late.answer)
  await send(note('a'), note('b'), logUserOut())
  late.give({ body: [aMedication()] })
  await send({ type: 'MOMENT' }, { type: 'MOMENT' })
  expect(patches()).toBe(0)
})

test('after a sign-out while a change is being saved, the record is not fetched again', async () => {
  const calls = fakeHttp(({ method }) =>
    method === 'PATCH' ? new Promise<Answer>(() => {}) : { body: [aMedication()] },
  )
  await senderTo(createSignedInStore())(note('a'), { type: 'MOMENT' }, logUserOut())
  const medications = calls.filter(({ path }) => path.includes('/medications'))
  expect(medications.map(({ method }) => method)).toEqual(['GET', 'PATCH'])
})
