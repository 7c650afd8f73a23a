import { clearActiveRequests } from '@/core/loading/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setCurrentQuestionnaireEventId } from '../actions'
import {
  deleteCustomQuestionnaireAnswerRequest,
  getCustomQuestionnaireEventRequest,
  patchCustomQuestionnaireAnswerRequest,
  submitCustomQuestionnaireAnswerRequest,
} from './requests'
import {
  getCustomQuestionnaireEvent,
  getCustomQuestionnaireSpec,
  getIsRequestActive,
} from './selectors'

jest.mock('@/core/navigation/globalNavigation')

const savedIn = (event: string) => ({ id: `${event}-answer`, questionId: 'q1', answer: event })
const eventOf = (id: string) => ({
  questionnaireUserEventId: id,
  questionnaireTypeId: id,
  answers: [savedIn(id)],
})
const specOf = (id: string) => ({ id, questions: [{ id: 'q1' }, { id: 'q2' }] })

/** The request whose address holds `slow` waits for `reply`. */
function setUp(slow: string) {
  const late = lateAnswer<Answer>()
  fakeHttp(({ path }) => {
    const id = path.slice(path.lastIndexOf('/') + 1)
    if (path.includes(slow)) return late.answer
    return { body: path.includes('/custom/') ? eventOf(id) : specOf(id) }
  })
  const store = createSignedInStore()
  return {
    store,
    async open(questionnaireEventId: string) {
      store.dispatch(setCurrentQuestionnaireEventId(questionnaireEventId))
      store.dispatch(getCustomQuestionnaireEventRequest({ questionnaireEventId }))
      await settled()
      await settled()
    },
    async reply(answer: Answer) {
      late.give(answer)
      await settled()
    },
  }
}

const post = { questionId: 'q2', questionnaireUserEventId: 'first', answer: 'x' }
const posted = { id: 'new', questionId: 'q2', answer: 'x' }

test.each([
  ['new', submitCustomQuestionnaireAnswerRequest(post), posted],
  [
    'changed',
    patchCustomQuestionnaireAnswerRequest({ answerId: 'first-answer', answer: 'x' }),
    savedIn('first'),
  ],
  [
    'removed',
    deleteCustomQuestionnaireAnswerRequest({ answerId: 'first-answer', questionId: 'q1' }),
    {},
  ],
])(
  'the late reply to a %s answer leaves the next questionnaire alone',
  async (_, request, body) => {
    const { store, open, reply } = setUp('/answers')
    await open('first')
    store.dispatch(request)
    await open('second')
    await reply({ body })
    expect(getCustomQuestionnaireEvent(store.getState()).answersMap).toEqual({
      q1: savedIn('second'),
    })
  },
)

test.each([
  ['custom/first', eventOf('first')],
  ['types/first', specOf('first')],
])('a late %s neither replaces nor opens over the next questionnaire', async (slow, body) => {
  jest.mocked(globalNavigate).mockClear()
  const { store, open, reply } = setUp(slow)
  await open('first')
  await open('second')
  await reply({ body })
  const state = store.getState()
  expect(getCustomQuestionnaireEvent(state).questionnaireUserEventId).toBe('second')
  expect(getCustomQuestionnaireSpec(state).id).toBe('second')
  expect(globalNavigate).toHaveBeenCalledTimes(1)
  expect(state.loading.activeRequests).toEqual([])
})

test.each<[string, Answer, boolean]>([
  ['is stored', { body: posted }, true],
  ['is confirmed without a body', { text: '' }, true],
  ['is refused', { status: 400 }, false],
])(
  'the form is busy, also after a return to the app, until its answer %s',
  async (_, answer, isStored) => {
    const { store, open, reply } = setUp('/answers')
    const onEnd = jest.fn()
    await open('first')
    store.dispatch(submitCustomQuestionnaireAnswerRequest({ ...post, onEnd }))
    store.dispatch(clearActiveRequests())
    await settled()
    expect(getIsRequestActive(store.getState())).toBe(true)
    await reply(answer)
    expect(getIsRequestActive(store.getState())).toBe(false)
    expect(onEnd.mock.calls).toEqual([[isStored]])
  },
)
