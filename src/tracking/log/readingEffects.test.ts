import { signinRequest } from '@/accounts/authentication/requests'
import { changeUnits } from '@/accounts/user/actions'
import {
  getUserDetailsRequest,
  getUserProjectsRequest,
  patchUserDataRequest,
} from '@/accounts/user/requests'
import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { clearToastNotification } from '@/core/errors/actions'
import { GENERAL_ERROR_MESSAGE } from '@/core/errors/messages'
import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { logTime } from '@test/logs'
import { senderTo } from '@test/senderTo'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { saveWeight } from './actions'

const ACCOUNT = 'api/v1/current'
const change = changeUnits({ units: { weightUnit: 'pounds' } })
const weight = saveWeight({ value: '70', unit: 'kilograms', date: logTime('2026-06-17T09:15') })
const aMoment = { type: 'MOMENT' }

/** Answers the account's requests in this order, the last one ever after. */
function start(...answers: (Answer | Promise<Answer>)[]) {
  const calls = fakeHttp(({ path }) => {
    if (path.endsWith('login')) return { body: { accessToken: 'access-2', userId: 1 } }
    if (path !== ACCOUNT) return { body: [] }
    return (answers.length > 1 ? answers.shift() : answers[0])!
  })
  const store = createSignedInStore()
  const sent = ({ method, path, body }: Call) => {
    if (path === 'api/v1/logs') return (body as { data: object }[]).map(({ data }) => data)
    if (path !== ACCOUNT) return []
    return [method === 'GET' ? 'asked' : body]
  }
  return { send: senderTo(store), sent: () => calls.flatMap(sent) }
}

const accountIn = (weightUnit: string): Answer => ({ body: { email: ANN, weightUnit } })
const inPounds = { weightUnit: 'pounds' }

test.each([
  getUserDetailsRequest(),
  getUserProjectsRequest(),
  patchUserDataRequest({ marketingConsent: true }),
])('what $type tells of the time before a change does not undo it', async (request) => {
  const late = lateAnswer<Answer>()
  const { send } = start(late.answer, accountIn('pounds'))
  await send(request, change)
  late.give(accountIn('kilograms'))
  expect(getSelectedWeightUnit(await send(aMoment)).id).toBe('pounds')
})

test('of two readings of the account the one that was asked for last holds', async () => {
  const late = lateAnswer<Answer>()
  const { send } = start(late.answer, accountIn('stones'))
  await send(getUserDetailsRequest(), getUserProjectsRequest())
  late.give(accountIn('kilograms'))
  expect(getSelectedWeightUnit(await send(aMoment)).id).toBe('stones')
})

test('an overtaken answer does not keep out the one that was asked for between', async () => {
  const [first, second, third] = [1, 2, 3].map(() => lateAnswer<Answer>())
  const { send } = start(first.answer, second.answer, third.answer)
  await send(getUserProjectsRequest(), getUserDetailsRequest(), getUserProjectsRequest())
  first.give(accountIn('kilograms'))
  await send(aMoment)
  second.give(accountIn('stones'))
  expect(getSelectedWeightUnit(await send(aMoment)).id).toBe('stones')
})

test('when the answer to a change is lost, the account tells its unit', async () => {
  const { send, sent } = start({ status: 500 }, accountIn('pounds'))
  await send(change, weight)
  expect(sent()).toEqual([inPounds, 'asked', { value: '154' }])
})

test('a reading is not sent, which the user is told, before the unit is known, but can be then', async () => {
  const { send, sent } = start(
    { status: 500 },
    { status: 500 },
    { status: 500 },
    accountIn('pounds'),
  )
  await send(change, clearToastNotification())
  const { loading, error } = await send(weight)
  expect(loading.activeRequests).toEqual([])
  expect(error.message).toBe(GENERAL_ERROR_MESSAGE)
  expect(sent()).toEqual([inPounds, 'asked', 'asked'])
  await send(weight)
  expect(sent().slice(3)).toEqual(['asked', { value: '154' }])
})

test.each([
  ['is late', lateAnswer<Answer>().answer],
  ['fails', { status: 500 }],
])('when the answer on a return %s, a reading first learns of another unit', async (_, answer) => {
  const { send, sent } = start(answer, accountIn('pounds'))
  await send(getUserProjectsRequest(), weight)
  expect(sent()).toEqual(['asked', 'asked', { value: '154' }])
})

test('a reading is saved, and told of no failure, though the account cannot be read', async () => {
  const { send, sent } = start({ status: 500 })
  await send(getUserProjectsRequest(), clearToastNotification())
  expect((await send(weight)).error).toEqual({})
  expect(sent()).toEqual(['asked', 'asked', { value: '70' }])
})

test('a change of the unit waits for a reading that is on its way', async () => {
  const late = lateAnswer<Answer>()
  const calls = fakeHttp(({ method, path }) =>
    path === 'api/v1/logs' ? late.answer : method === 'PATCH' ? accountIn('pounds') : { body: [] },
  )
  const changes = () => calls.filter(({ method }) => method === 'PATCH')
  const send = senderTo(createSignedInStore())
  await send(weight, change)
  expect(changes()).toEqual([])
  late.give({ body: [] })
  await send(aMoment)
  expect(changes()).toHaveLength(1)
})

test('a reading outlives the session, which a password has renewed meanwhile', async () => {
  const expired = { status: 401, body: { msg: 'Token has expired' } }
  const { send, sent } = start(expired, expired, accountIn('pounds'))
  await send(getUserProjectsRequest(), weight, signinRequest({ email: ANN, password: 'secret' }))
  await send(aMoment)
  expect(sent().at(-1)).toEqual({ value: '154' })
})

test('a reading that waits at a sign-out never reaches the next user', async () => {
  const late = lateAnswer<Answer>()
  const { send, sent } = start(late.answer)
  await send(change, weight, logUserOut())
  late.give(accountIn('pounds'))
  await send(aMoment)
  expect(sent()).toEqual([inPounds])
})
