import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { sendAnswers } from './actions'

async function postAnswer(post: Answer, schedule: Answer | Promise<Answer>) {
  fakeHttp(({ path }) => (path.endsWith('logs') ? post : path.includes('schedule') ? schedule : {}))
  const store = createSignedInStore()
  const heard: boolean[] = []
  store.dispatch(sendAnswers({ answersList: [], onEnd: (areStored) => heard.push(areStored) }))
  await settled()
  await settled()
  return { store, heard }
}

test.each<[string, Answer, Answer, boolean]>([
  ['is stored', {}, {}, true],
  ['is stored, but the schedule fails', {}, { status: 400 }, true],
  ['is stored, but the schedule is empty', {}, { text: '' }, true],
  ['is refused', { status: 400 }, {}, false],
  ['is stored without a word', { text: '' }, {}, true],
])('the step hears once when an answer %s', async (_, post, schedule, outcome) => {
  expect((await postAnswer(post, schedule)).heard).toEqual([outcome])
})

test('the step waits for the schedule, and hears nothing after a sign-out', async () => {
  const late = lateAnswer<Answer>()
  const { store, heard } = await postAnswer({}, late.answer)
  store.dispatch(logUserOut())
  late.give({})
  await settled()
  expect(heard).toEqual([])
})
