import type { UnknownAction } from '@reduxjs/toolkit'
import { act, cleanup, configure, render, screen, waitFor } from '@testing-library/react-native'
import type { RenderResult } from '@testing-library/react-native'
import { Profiler } from 'react'
import { AppState, Platform } from 'react-native'
import { Provider } from 'react-redux'
import { END } from 'redux-saga'

import { AppComponent } from '@/app/AppComponent'
import { createStore } from '@/app/createStore'
import { storedSlices } from '@/app/storedSlices'
import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { createPersistor } from '@/core/storedState/persistor'
import { hideToast } from '@/ui/toast/toastOverlay'
import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import type { JourneyOptions } from '@e2e/support/journey'
import { leftBySignIn } from '@e2e/support/signedInPhone'
import { watchForMistakes } from './mistakes'
import { resetNotificationCentre } from './notificationCentre'
import { fillMemory, running } from './phoneMemory'
import { connectStandIn } from './standIn'
import type { AnswerChange } from './standIn'

// The app has one store for its whole life; here each walk has its own.
jest.mock('@/app/persistor', () => require('./phoneMemory').running)

const A_WEDNESDAY_IN_SUMMER = '2026-06-17T10:00-04:00'
const REAL_TIME_LIMIT = 300_000

// In the phone's time, which passes only while a walk waits: a busy machine fails no walk.
configure({ asyncUtilTimeout: 5000 })

type Store = ReturnType<typeof createStore>
type Watch = ReturnType<typeof watchForMistakes>

type WalkOptions = Pick<JourneyOptions, 'signedInAs' | 'stored' | 'startsAt' | 'prepare'> & {
  onlyOn?: 'android' | 'ios'
  /** The steps begin on the loading screen, not on the one after it. */
  startsWhileLoading?: boolean
  /** What the app gets in place of each answer of the backend. */
  changeAnswer?: AnswerChange
  /** The mistake that the app is to make on the way, and to survive. */
  withMistake?: RegExp
}

type Walk = {
  control: Control
  getState: Store['getState']
  dispatch: (action: UnknownAction) => Promise<unknown>
  /** The exceptions that the app has reported. */
  reported: unknown[]
}

const isText = (child: unknown) => typeof child === 'string'

async function preparePhone(options: WalkOptions) {
  const { signedInAs, stored, startsAt = A_WEDNESDAY_IN_SUMMER, prepare, changeAnswer } = options
  const time = Date.parse(startsAt)
  jest.useFakeTimers({ now: time, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
  AppState.currentState = 'active'
  const control = connectStandIn({ time, zone: process.env.TZ! }, changeAnswer)
  resetNotificationCentre()
  await prepare?.(control)
  fillMemory(signedInAs && (await leftBySignIn(control, patients[signedInAs].email, stored)))
  return control
}

async function openApp(store: Store, watch: Watch, { startsWhileLoading }: WalkOptions) {
  running.persistor = createPersistor(store, storedSlices)
  await running.persistor.restore()
  // Answers and timers draw by themselves, as on a phone; React need not warn of each.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  let app: RenderResult | undefined = undefined
  app = render(
    <Profiler id="app" onRender={() => watch.inspect(app?.toJSON() ?? null)}>
      <Provider store={store}>
        <AppComponent />
      </Provider>
    </Profiler>,
  )
  await waitFor(() => {
    const route = globalGetCurrentRoute()?.name
    expect(route).toBeDefined()
    if (!startsWhileLoading) expect(route).not.toBe(Route.AuthLoading)
  })
}

function closeApp(store: Store) {
  cleanup()
  hideToast()
  store.dispatch(END)
  jest.clearAllTimers()
  jest.useRealTimers()
}

/** Puts the route and the visible texts in place of the library's print of the whole tree. */
function withWhereabouts(failure: Error) {
  if (screen.isDetached) return failure
  const texts = screen.queryAllByText(/./).map(({ children }) => children.filter(isText).join(''))
  const [problem] = failure.message.split(/\n\n\S*<[A-Z]/)
  const message = `${problem}\n\nOn ${globalGetCurrentRoute()?.name}:\n${texts.join('\n')}`
  const stack = failure.stack?.replace(failure.message, () => message)
  return Object.assign(new Error(message), { stack })
}

async function take(steps: (walk: Walk) => Promise<unknown>, options: WalkOptions) {
  const control = await preparePhone(options)
  const watch = watchForMistakes()
  const store = createStore()
  const dispatch = (action: UnknownAction) => act(async () => store.dispatch(action))
  const failures: unknown[] = []
  await openApp(store, watch, options)
    .then(() => steps({ control, dispatch, getState: store.getState, reported: watch.reported }))
    .catch((failure) => failures.push(withWhereabouts(failure)))
  const mistakes = [...watch.mistakes].filter((text) => !options.withMistake?.test(text))
  closeApp(store)
  watch.stop()
  // What went wrong in the app tells more than what the person then waited for.
  if (mistakes.length) throw new Error(mistakes.join('\n\n'))
  if (failures.length) throw failures[0]
}

/** Takes a person through the whole app with a phone's sides, from its first screen on. */
export function walk(
  name: string,
  steps: (walk: Walk) => Promise<unknown>,
  options: WalkOptions = {},
) {
  const { onlyOn = Platform.OS } = options
  const run = onlyOn === Platform.OS ? test : test.skip
  run(name, () => take(steps, options), REAL_TIME_LIMIT)
}
