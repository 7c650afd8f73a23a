import type { UnknownAction } from '@reduxjs/toolkit'

import { setSelectedTerritory } from '@/accounts/profile/actions'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { buildSettings } from '@/platform/buildSettings'
import { addMedicationRequest, submitAddAppointmentRequest } from '@/schedule/carePlan/requests'
import { submitLogSymptomRequest } from '@/tracking/log/submitRequests'
import { fakeHttp } from '@test/fakeHttp'
import { logTime } from '@test/logs'
import { aMedication } from '@test/scheduleRecords'
import { senderTo } from '@test/senderTo'
import { ANN, createSignedInStore, storeTokens } from '@test/signedInStore'
import { chatScreenOpened, resetChatBotData, setCurrentChatBotFlow } from './actions'
import { strugglingNoticeLeft } from './offers/actions'
import { getNewReleasesChatBotDataRequest } from './requests'

jest.mock('@/core/navigation/globalNavigation')

const MESSAGES = 'api/v1/user/messages'
const news = [{ id: 1, content: 'Sleep can be logged now' }]

beforeEach(() => {
  const now = Date.parse('2026-06-17T10:00-04:00')
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
})

afterEach(() => delete buildSettings.IS_E2E_ENV)

function start(messages: unknown = []) {
  const bodies: Record<string, unknown> = { [MESSAGES]: messages, 'api/v1/current': { email: ANN } }
  const calls = fakeHttp(({ path }) => ({ body: bodies[path] ?? [] }))
  const store = createSignedInStore()
  const send = async (...sent: UnknownAction[]) => (await senderTo(store)(...sent)).chatBot
  return { calls, send }
}

const logged = (identifier: string, grade: 0 | 1) =>
  submitLogSymptomRequest({ logTypeId: 1, identifier, grade, date: logTime('2026-06-17T09:15') })

const added = ({ succeeded }: { succeeded: { type: string } }) => ({
  type: succeeded.type,
  payload: { medicationData: {} },
  response: { data: {} },
})

const hasMedication = stateRestored({ myCare: { medications: [aMedication()] } })

test.each([
  ['fatigue', [logged('FATIGUE', 1)], ['fatigue']],
  ['fatigue of grade 0', [logged('FATIGUE', 0)], []],
  ['another symptom', [logged('NAUSEA', 1)], []],
  ['fatigue in the US', [setSelectedTerritory('US'), logged('FATIGUE', 1)], []],
  ['a first medication', [added(addMedicationRequest)], ['medication']],
  ['a second medication', [hasMedication, added(addMedicationRequest)], []],
  ['a first appointment', [hasMedication, added(submitAddAppointmentRequest)], ['appointment']],
])('what is offered after %s', async (_, actions, chatBotsList) => {
  const isChatBubbleActive = chatBotsList.length > 0
  expect(await start().send(...actions)).toMatchObject({ chatBotsList, isChatBubbleActive })
})

test.each([
  ['fatigue', logged('FATIGUE', 1)],
  ['struggling', strugglingNoticeLeft()],
])('the %s chat is offered again only after a whole week', async (flow, trigger) => {
  const { send } = start()
  await send(trigger, resetChatBotData())
  jest.setSystemTime(Date.parse('2026-06-24T09:59-04:00'))
  expect((await send(trigger)).chatBotsList).toEqual([])
  jest.setSystemTime(Date.parse('2026-06-24T10:00-04:00'))
  expect((await send(trigger)).chatBotsList).toEqual([flow])
})

test('news is asked for once in a sign-in, however often the details arrive', async () => {
  const { calls, send } = start(news)
  const timesAsked = () => calls.filter(({ path }) => path === MESSAGES).length
  const state = await send(getUserDetailsRequest(), getUserDetailsRequest())
  expect(state).toMatchObject({ currentFlow: 'newReleases', isChatBubbleActive: true })
  expect(timesAsked()).toBe(1)

  await send(logUserOut())
  storeTokens(ANN, 'access-2')
  await send(
    stateRestored({ user: { email: ANN, isAuthenticated: true } }),
    getUserDetailsRequest(),
  )
  expect(timesAsked()).toBe(2)
})

test.each([
  ['no news', [], []],
  ['an answer that is no list', { length: 1 }, []],
  ['news without a text', [{ id: 1, buttonText: 'Show me' }], []],
  ['news while a chat is read', news, [setCurrentChatBotFlow('fatigue'), chatScreenOpened()]],
])('%s changes nothing', async (_, messages, before) => {
  const { send } = start(messages)
  const state = await send(...before)
  expect(await send(getNewReleasesChatBotDataRequest())).toBe(state)
})

test('an end-to-end build offers the medication chat, but no appointment chat and no news', async () => {
  buildSettings.IS_E2E_ENV = 'true'
  const state = await start(news).send(
    added(submitAddAppointmentRequest),
    added(addMedicationRequest),
    getNewReleasesChatBotDataRequest(),
  )
  expect(state).toMatchObject({ chatBotsList: ['medication'], currentFlow: 'medication' })
})
