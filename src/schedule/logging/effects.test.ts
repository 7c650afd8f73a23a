import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { unlogMedicationRequest } from '../events/requests'
import { logDose } from './actions'

const aLogOf = (medicationEventId: string) => logDose({ medicationEventId, date: 1, notes: '' })

async function logWhileUnskipping() {
  let answerUnskip: (answer: Answer) => void
  const calls = fakeHttp(
    ({ path }) =>
      new Promise((answer) => {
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
