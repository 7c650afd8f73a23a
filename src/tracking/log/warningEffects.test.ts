import type { Action } from 'redux'

import { changeUnits } from '@/accounts/user/actions'
import { appWentToBackground } from '@/core/activity/actions'
import { closeModal, setCurrentModal } from '@/core/modals/actions'
import type { ModalId } from '@/core/modals/modalIds'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { aLog, logTime } from '@test/logs'
import { senderTo } from '@test/senderTo'
import { createSignedInStore } from '@test/signedInStore'
import { saveBloodPressure, saveSymptom, saveSymptomChange, saveTemperature } from './actions'

jest.mock('@/core/navigation/globalNavigation')

const SYMPTOM = 'HIGH_SEVERITY_SYMPTOM_MODAL'
const TEMPERATURE = 'DANGEROUS_TEMPERATURE_MODAL'
const BLOOD_PRESSURE = 'DANGEROUS_BLOOD_PRESSURE_MODAL'

const date = logTime('2026-06-17T09:15')
const levels = [2, 3].map((id) => ({ id: id as 2 | 3, about: '', isDanger: id === 3 }))
const nausea = { logTypeId: 7, identifier: 'NAUSEA', levels, grade: 3, date } as const
const fever = saveTemperature({ value: '39.5', unit: 'celsius', date })
const edit = saveSymptomChange({
  draft: { logId: 12, logTypeId: 7, levels, data: { grade: 3 }, date },
  day: '2026-06-17',
})
const pressures = { systolic: '200', diastolic: '120' }

const dangers: [string, ModalId, Action][] = [
  ['a fever', TEMPERATURE, fever],
  ['a blood pressure', BLOOD_PRESSURE, saveBloodPressure({ value: pressures, date })],
  ['a symptom', SYMPTOM, saveSymptom(nausea)],
  ['a check-in', SYMPTOM, saveSymptom({ ...nausea, shouldNavigate: false })],
  ['an edit', SYMPTOM, edit],
]

beforeEach(() => {
  const now = Date.parse('2026-06-17T10:00-04:00')
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
})

const projects = [
  { projectId: '1', name: 'Joined', consentGiven: true },
  { projectId: '2', name: 'Invited', consentGiven: false },
]

/** Answers each save in this way. */
function start(answer: Answer | Promise<Answer>) {
  fakeHttp(({ method }) => (method === 'GET' ? { body: [] } : answer))
  const send = senderTo(createSignedInStore())
  const restored = stateRestored({ user: { projects }, log: { lastLog: date } })
  const warningsAfter = async (...actions: Action[]) => {
    const { log, modals } = await send(...actions)
    return modals.modalsList.map((modal) => Object(log.warnings)[modal])
  }
  const pass = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000)
    return { type: 'TIME_PASSED' }
  }
  return { send, restored, warningsAfter, pass }
}

type Pass = ReturnType<typeof start>['pass']

const notesOf = (...names: string[]) =>
  names.map((projectName) => ({ projectName, message: 'Call us' }))
const answerWith = (...names: string[]) => ({
  body: [{ ...aLog('TEMPERATURE', { value: '39.5' }), warningMessages: notesOf(...names) }],
})

describe.each(dangers)('%s', (_, modal, save) => {
  test.each<[Answer, boolean]>([
    [{ body: {} }, true],
    [{ text: '' }, true],
    [{ status: 400 }, false],
    [{ status: 401, body: { msg: 'Token has been revoked' } }, false],
    [{ status: 500 }, false],
    [{ status: 503 }, false],
  ])('is advised on at once when the answer is %j', async (answer, isSaved) => {
    const { restored, send } = start(answer)
    const { log, modals } = await send(restored, save)
    expect(modals.modalsList[0]).toBe(modal)
    expect(Object(log.warnings)[modal]).toMatchObject({ isSaved, notes: [] })
  })

  test.each([
    ['after six seconds', (pass: Pass) => pass(0.1)],
    ['as the app is left', () => appWentToBackground()],
  ])('is advised on once, %s, when no answer comes', async (_, end) => {
    const late = lateAnswer<Answer>()
    const { restored, warningsAfter, pass } = start(late.answer)
    expect(await warningsAfter(restored, save)).toEqual([])
    expect(await warningsAfter(pass(5.9))).toEqual([])
    expect(await warningsAfter(end(pass))).toMatchObject([{ isSaved: false }])
    await warningsAfter(closeModal(modal))
    late.give({ body: [] })
    expect(await warningsAfter(pass(60))).toEqual([])
  })
})

test.each([
  ['39.5', ['Invited', 'Joined', 'Strange'], [{ notes: notesOf('Joined') }]],
  ['37.0', ['Joined'], [{ notes: notesOf('Joined') }]],
  ['39.5', ['Invited'], [{ notes: [] }]],
  ['37.0', ['Invited'], []],
])('%s °C, of which %j say something, brings %j', async (value, names, warnings) => {
  const { restored, warningsAfter } = start(answerWith(...names))
  const reading = saveTemperature({ value, unit: 'celsius', date })
  expect(await warningsAfter(restored, reading)).toMatchObject(warnings)
})

test('what a project says follows with a late answer', async () => {
  const late = lateAnswer<Answer>()
  const { restored, warningsAfter, pass } = start(late.answer)
  await warningsAfter(restored, fever)
  await warningsAfter(pass(6), closeModal(TEMPERATURE))
  late.give(answerWith('Joined'))
  expect(await warningsAfter(pass(1))).toMatchObject([{ isSaved: true, notes: notesOf('Joined') }])
})

test('advice that is being read outlives a sign-out', async () => {
  const late = lateAnswer<Answer>()
  const { restored, warningsAfter, pass } = start(late.answer)
  await warningsAfter(restored, fever)
  await warningsAfter(pass(6))
  late.give({ status: 503 })
  expect(await warningsAfter(pass(1))).toMatchObject([{ isSaved: false }])
})

test('a fever is not taken for one that was on its way at a sign-out', async () => {
  const [former, present] = [lateAnswer<Answer>(), lateAnswer<Answer>()]
  const { restored, send, warningsAfter } = start(former.answer)
  await send(fever, logUserOut(), closeModal(TEMPERATURE), restored)
  fakeHttp(() => present.answer)
  await send(saveTemperature({ value: '39.6', unit: 'celsius', date }))
  former.give({ body: [] })
  expect(await warningsAfter({ type: 'MOMENT' })).toEqual([])
})

test('the next user of the phone sees no advice of the last one, nor any that comes late', async () => {
  const { restored, warningsAfter } = start({ status: 503 })
  expect(await warningsAfter(restored, fever)).toHaveLength(1)
  expect(await warningsAfter(anotherUserSignedIn())).toEqual([])

  const late = lateAnswer<Answer>()
  const next = start(late.answer)
  await next.warningsAfter(next.restored, fever, logUserOut(), anotherUserSignedIn())
  late.give({ status: 401 })
  expect(await next.warningsAfter(next.pass(60))).toEqual([])
})

const newUnit = changeUnits({ units: { temperatureUnit: 'fahrenheit' } })

test.each([
  ['a fever whose unit is not known', [newUnit, fever]],
  ['an edit whose log cannot be fetched', [edit]],
])('%s is advised on although it is not even sent', async (_, actions) => {
  const { restored, warningsAfter } = start({ status: 500 })
  fakeHttp(() => ({ status: 500 }))
  expect(await warningsAfter(restored, ...actions)).toMatchObject([{ isSaved: false }])
})

test.each(dangers)('the advice on %s goes before every prompt', async (_, modal, save) => {
  const { send } = start({ body: {} })
  const { modals } = await send(
    stateRestored({ reviewPrompt: { appLaunchCount: 5 } }),
    setCurrentModal('SYMPTOM_MODAL'),
    save,
  )
  expect(modals.modalsList.slice(0, 3)).toEqual([
    modal,
    'SYMPTOM_MODAL',
    'HEALTH_KIT_PERMISSION_MODAL',
  ])
})
