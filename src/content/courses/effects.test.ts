import { getUserDetailsRequest, getUserProjectsRequest } from '@/accounts/user/requests'
import { getIsKelbrinResearchAccepted } from '@/accounts/user/selectors'
import type { UserFlag } from '@/accounts/user/types'
import { getErrorMessage } from '@/core/errors/selectors'
import { getCurrentModal } from '@/core/modals/selectors'
import { globalNavigate, globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { KELBRIN_CONSENT_KEY } from '@/programmes/types'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import * as actions from './actions'
import { findProgress } from './flags'
import {
  getAllCourses,
  getAllCoursesPreviews,
  getAllCourseSteps,
  getSelectedCourseStep,
} from './selectors'

jest.mock('@/core/navigation/globalNavigation')

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
})

const page = (slug: string) => ({ contentId: slug, slug, body: 'A text' })
const never = new Promise<Answer>(() => {})

async function finishWork() {
  for (let round = 0; round < 12; round += 1) await settled()
}

/** Ann with the courses a, b and c of three steps each, and so many of them completed long ago. */
async function start(completed: Record<string, number> = {}) {
  const record = {
    email: ANN,
    userRole: 'CARER',
    availableCourses: Object.fromEntries(
      ['a', 'b', 'c'].map((id) => [id, { content: id, number_of_steps: 3, name: id }]),
    ),
    flags: Object.entries(completed).map(([key, progress]): UserFlag => ({
      key,
      value: JSON.stringify({ progress, date: '2020-01-01T09:00:00.000Z' }),
    })),
  }
  const faults: Record<string, Answer | Promise<Answer>> = {}
  const faultsOnceSaved: typeof faults = {}
  fakeHttp(({ path, body }) => {
    const address = path.replace('api/v1/', '')
    const [kind, link, stem] = address.split('/')
    if (address in faults) return faults[address]
    if (link === 'flags') {
      record.flags = body as UserFlag[]
      Object.assign(faults, faultsOnceSaved)
    }
    if (kind !== 'content') return { body: record }
    return { body: stem ? [page(`${stem}-0`)] : page(link) }
  })
  const store = createSignedInStore()
  async function run(...sent: { type: string }[]) {
    sent.forEach(store.dispatch)
    await finishWork()
  }
  await run(getUserDetailsRequest())
  await run(actions.getAllCourses())
  const preview = (id: string) =>
    getAllCoursesPreviews(store.getState()).find((one) => one.id === id)!
  return {
    run,
    faults,
    faultsOnceSaved,
    record,
    state: store.getState,
    open: (id: string) => run(actions.openCourse(preview(id))),
    shown: () => getSelectedCourseStep(store.getState())?.slug,
    saved: (id: string) => findProgress(record.flags, id)?.progress,
    modal: () => getCurrentModal(store.getState()),
  }
}

const forward = (onEnd?: () => void) => actions.proceedToNextCourseStep({ onEnd })

test('a course is started, read back and forth, and reported on', async () => {
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties')
  const { open, run, shown, saved, modal } = await start()
  await open('a')
  await run(forward())
  await run(actions.goCourseStepBack({}))
  expect([shown(), saved('a'), modal()]).toEqual(['a-0', 0, null])
  expect(track.mock.calls.filter(([event]) => event.includes('Course'))).toMatchObject([
    ['openedCourseStep', { courseName: 'a', step: 0 }],
    ['startedCourse', { courseName: 'a' }],
    ['openedCourseStep', { courseName: 'a', step: 1 }],
  ])
})

test('reading an earlier step again loses no progress', async () => {
  const { open, run, shown, saved } = await start({ a: 2 })
  await open('a')
  await run(actions.goCourseStepBack({}))
  await run(actions.goCourseStepBack({}))
  await run(forward())
  expect([shown(), saved('a')]).toEqual(['a-2', 2])
})

test.each([
  ['is refused', { 'current/flags': { status: 400 } }, {}, 1, null],
  ['has no newest list to begin with', { current: { status: 400 } }, {}, 1, null],
  ['cannot be read back', {}, { current: { status: 400 } }, 2, 'COMPLETED_COURSE_STEP_MODAL'],
])(
  'a step whose saving %s stays, and is praised only if saved',
  async (_, first, onceSaved, progress, praise) => {
    const { open, run, faults, faultsOnceSaved, shown, state, modal } = await start({ a: 1 })
    const onEnd = jest.fn()
    await open('a')
    Object.assign(faults, first)
    Object.assign(faultsOnceSaved, onceSaved)
    await run(forward(onEnd))
    expect([shown(), getAllCourses(state())[0].progress, modal()]).toEqual([
      'a-2',
      progress,
      praise,
    ])
    expect(onEnd).toHaveBeenCalledTimes(1)
  },
)

test.each([
  ['after a completed step nobody hears', forward(), undefined],
  ['whoever has opened their list hears', actions.getAllCourses(), expect.any(String)],
])('%s that the courses could not be fetched', async (_, asked, message) => {
  const { open, run, faults, state } = await start({ a: 1 })
  await open('a')
  faults['content/b-0'] = { status: 500 }
  await run(asked)
  expect(getErrorMessage(state())).toEqual(message)
})

const consent = { key: KELBRIN_CONSENT_KEY, value: true }
const reached = (key: string, progress: number): UserFlag => ({
  key,
  value: JSON.stringify({ progress, date: '2020-01-02T09:00:00.000Z' }),
})

test.each([
  ['a completed step', [forward()], 2],
  ['a stop', [actions.removeCourse('a')], 0],
])(
  '%s changes nothing else that the account has noted since the app last read it',
  async (_, sent, progress) => {
    const { open, run, record, saved, state } = await start({ a: 1, b: 1 })
    await open('a')
    record.flags = [consent, reached('a', 1), reached('b', 3)]
    await run(...sent)
    expect(record.flags[0]).toEqual(consent)
    expect(['a', 'b'].map(saved)).toEqual([progress, 3])
    expect(getIsKelbrinResearchAccepted(state())).toBe(true)
  },
)

test('a step that is completed here does not bring back a course that has gone on elsewhere', async () => {
  const { open, run, record, saved } = await start({ a: 1 })
  await open('a')
  record.flags = [reached('a', 3)]
  await run(forward())
  expect(saved('a')).toBe(3)
})

test('who returns to the app sees how far a course has come on another phone', async () => {
  const { run, record, state } = await start({ a: 1 })
  record.flags = [reached('a', 3)]
  await run(getUserProjectsRequest())
  expect(getAllCourses(state())[0].progress).toBe(3)
})

test('a completed step is no occasion to ask about an invitation again', async () => {
  const { open, run, faults, modal } = await start({ a: 1 })
  faults['current/unconsented-projects'] = { body: [{ programId: '12', name: 'Living well' }] }
  await open('a')
  await run(forward())
  expect(modal()).toBe('COMPLETED_COURSE_STEP_MODAL')
})

test('two courses that are stopped at once both stay stopped', async () => {
  const { run, saved } = await start({ a: 1, b: 2, c: 3 })
  await run(actions.removeCourse('a'), actions.removeCourse('b'))
  expect(['a', 'b', 'c'].map(saved)).toEqual([0, 0, 3])
})

test.each<[string, Answer, number]>([
  ['opens the course', { body: page('a-2') }, 1],
  ['fails', { status: 404 }, 0],
])('the spinner shows until the page %s', async (_, answer, screens) => {
  const { open, faults, state } = await start({ a: 1 })
  const late = lateAnswer<Answer>()
  faults['content/a-2'] = late.answer
  await open('a')
  expect(state().loading.activeRequests).toHaveLength(1)
  late.give(answer)
  await finishWork()
  expect(state().loading.activeRequests).toEqual([])
  expect(globalNavigateIn).toHaveBeenCalledTimes(screens)
})

test('a course whose page failed is not opened, not even by the page of the next', async () => {
  const { open, faults } = await start({ a: 1, b: 3 })
  faults['content/a-2'] = { status: 404 }
  await open('a')
  await open('b')
  expect(globalNavigateIn).not.toHaveBeenCalled()
})

test('a course that was shortened since it was finished opens on its steps, which can be leafed through', async () => {
  const { open, run, shown, saved } = await start({ a: 4, b: 1, c: 1 })
  await open('a')
  expect(globalNavigate).toHaveBeenLastCalledWith(Route.CoursesAllSteps)
  await run(actions.openCourseStep({ item: page('a-2'), index: 2 }))
  await run(forward())
  expect([shown(), saved('a')]).toEqual(['a-3', 4])
})

test('a step of a finished course that fails to load shows no other page, and can be tried again', async () => {
  const { open, run, faults, shown } = await start({ a: 3 })
  faults['content/a-2'] = { status: 500 }
  await open('a')
  await run(actions.openCourseStep({ item: page('a-2'), index: 2 }))
  expect(shown()).toBeUndefined()
  delete faults['content/a-2']
  await run(actions.reloadCourseStep({}))
  expect(shown()).toBe('a-2')
})

test('late pages of a course that was left do not show in the next', async () => {
  const { open, faults, shown, state } = await start({ a: 3, b: 3, c: 3 })
  const late = lateAnswer()
  await open('c')
  Object.assign(faults, {
    'content/list/a': late.answer.then(() => ({ body: [page('a-0')] })),
    'content/a-0': late.answer.then(() => ({ body: page('a-0') })),
    'content/list/b': never,
  })
  await open('a')
  await open('b')
  late.give()
  await finishWork()
  expect([shown(), getAllCourseSteps(state())]).toEqual(['b-0', []])
})

test('the cards outlast a failed refresh with the newest progress, but not a withdrawal or a sign-out', async () => {
  const { run, faults, state } = await start({ a: 1, b: 2 })
  const cards = () => getAllCoursesPreviews(state()).map(({ id, progress }) => id + progress)
  faults['content/c-0'] = { status: 404 }
  await run(actions.removeCourse('a'))
  expect(cards()).toEqual(['b2', 'a0', 'c0'])
  await run(actions.setAvailableCourses({ b: { content: 'b', number_of_steps: 3 } }))
  expect(cards()).toEqual(['b2'])
  await run(logUserOut())
  expect(cards()).toEqual([])
})

test('without a sleep course, its offer leads nowhere', async () => {
  const { run } = await start()
  await run(actions.openSleepCourse())
  expect(globalNavigateIn).not.toHaveBeenCalled()
})
