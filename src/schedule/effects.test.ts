import type { UnknownAction } from 'redux'

import { signinRequest } from '@/accounts/authentication/requests'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { appBecameActive } from '@/core/activity/actions'
import { GENERAL_ERROR_MESSAGE } from '@/core/errors/messages'
import { globalGoBack, globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { addDays } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { aDose, aMedication, anAppointment, noEvents } from '@test/scheduleRecords'
import { senderTo } from '@test/senderTo'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { addMedication, setEditAppointmentData, setMedicationToAddData } from './carePlan/actions'
import {
  deleteAppointmentRequest,
  deleteMedicationRequest,
  editAppointmentRequest,
  editMedicationRequest,
  editNextCycleStartDateRequest,
  updateAppointmentEventRequest,
} from './carePlan/requests'
import { logAsNeededMedication, setSelectedScheduleDate } from './events/actions'
import { formatMedicationEvent } from './events/items'
import {
  createMedicationEventRequest,
  getScheduleEventRequest,
  logAppointmentRequest,
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogAppointmentRequest,
  unlogMedicationBulkRequest,
  unlogMedicationRequest,
} from './events/requests'
import { initialState } from './initialState'
import { patchUpdateScheduleRequest } from './timezone/requests'
import type { MyCareState } from './types'

jest.mock('@/core/navigation/globalNavigation')

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
  jest.mocked(globalIsAt).mockReturnValue(true)
})

type Setting = { answers?: Record<string, Answer>; myCare?: Partial<MyCareState> }

/** Lets a signed-in patient act, and tells what came of it. */
async function outcomeOf(actions: UnknownAction[], { answers = {}, myCare = {} }: Setting = {}) {
  const nameOf = (path: string) => path.replace('api/v1/', '').split('?')[0]
  const given = { [SCHEDULE]: { body: noEvents }, medications: { body: {} }, ...answers }
  const calls = fakeHttp(
    ({ path }) =>
      given[nameOf(path)] ?? { body: /(tions|ments|reasons)$/.test(nameOf(path)) ? [] : {} },
  )
  const store = createSignedInStore()
  store.dispatch(stateRestored({ myCare }))
  const waits = new Set<string>()
  store.subscribe(() => store.getState().loading.activeRequests.forEach((name) => waits.add(name)))
  for (const action of actions) store.dispatch(action)
  for (let request = 0; request < 4; request++) await settled()
  const fetched = calls.filter(({ method }) => method === 'GET').map(({ path }) => nameOf(path))
  return { calls, fetched, state: store.getState(), waits: [...waits] }
}

const [SCHEDULE, MEDICATIONS, APPOINTMENTS] = [
  'current/schedule',
  'current/medications',
  'current/appointments',
]
const dose = { medicationEventId: 'd', date: '2026-06-17T08:00', notes: '' }
const appointment = { appointmentId: 'a', appointmentType: 'SCAN', date: '2026-06-17T08:00' }

test.each(
  [
    [logMedicationRequest(dose), [MEDICATIONS, SCHEDULE]],
    [unlogMedicationRequest(dose), [MEDICATIONS, SCHEDULE]],
    [logMedicationBulkRequest({ medicationEvents: [dose], date: dose.date }), [SCHEDULE]],
    [unlogMedicationBulkRequest({ medicationEvents: ['d'] }), [SCHEDULE]],
    [logAppointmentRequest(appointment), [SCHEDULE]],
    [unlogAppointmentRequest(appointment), [SCHEDULE]],
    [editAppointmentRequest(appointment), [APPOINTMENTS, SCHEDULE]],
    [
      updateAppointmentEventRequest({ ...appointment, status: 'SCHEDULED' }),
      [APPOINTMENTS, SCHEDULE],
    ],
    [deleteAppointmentRequest(appointment), [APPOINTMENTS, SCHEDULE]],
    [deleteMedicationRequest({ medicationId: 'm' }), [MEDICATIONS, SCHEDULE]],
    [
      editNextCycleStartDateRequest({ medicationId: 'm', cycleId: 'c', startDate: '2026-07-01' }),
      [MEDICATIONS, SCHEDULE],
    ],
    [editMedicationRequest({ medicationId: 'm', medicationData: {} }), [MEDICATIONS, SCHEDULE]],
  ].map(([action, lists]) => ({ action: action as UnknownAction, lists })),
)(
  '$action.type is followed by fetching $lists, and leaves nothing waiting',
  async ({ action, lists }) => {
    const { fetched, state } = await outcomeOf([action])
    expect(fetched.sort()).toEqual(lists)
    expect(state).toMatchObject({
      myCare: { eventsBeingLogged: [] },
      loading: { activeRequests: [] },
      modals: { modalsList: [] },
    })
  },
)

const { medication: noMedication, addAppointment: noAppointment } = initialState

test.each<[string, Partial<MyCareState>, string[]]>([
  ['a medication', { medication: { ...noMedication, medicationId: 'm' } }, [MEDICATIONS]],
  ['an appointment', { addAppointment: { ...noAppointment, appointmentId: 'a' } }, [APPOINTMENTS]],
  ['nothing', {}, []],
])('who returns to the app with %s open gets what is new of it', async (_, myCare, lists) => {
  const { fetched } = await outcomeOf([appBecameActive()], { myCare })
  expect(fetched.filter((path) => [MEDICATIONS, APPOINTMENTS].includes(path))).toEqual(lists)
})

test.each([
  ['the day before', -1, 1],
  ['a day of last week', -8, 2],
  ['the day after tomorrow', 2, 2],
])('while %s is shown, a log brings it and today up to date', async (_, days, fetches) => {
  const selectedDate = addDays(Date.now(), days)
  const { calls } = await outcomeOf([logMedicationRequest(dose)], {
    myCare: { schedule: { ...initialState.schedule, selectedDate } },
  })
  const windows = calls.flatMap(({ path }) => path.match(/schedule.startDate=.{10}/) ?? [])
  const startOn = (day: string) => `schedule?startDate=${day}`
  expect(windows).toHaveLength(fetches)
  expect(windows).toContain(startOn(addDays(selectedDate, -1)))
  if (fetches > 1) expect(windows).toContain(startOn(addDays(Date.now(), -1)))
})

test.each([
  [{ status: 409 }, [SCHEDULE]],
  [{ status: 504 }, [SCHEDULE]],
  [{ text: '' }, [MEDICATIONS, SCHEDULE]],
])('a log that is answered with %j is followed by fetching %j', async (answer, lists) => {
  const answers = { 'medication-events/d/log': answer }
  const { fetched } = await outcomeOf([logMedicationRequest(dose)], { answers })
  expect(fetched).toEqual(lists)
})

test.each([
  [409, GENERAL_ERROR_MESSAGE],
  [504, 'app.mycare.logMedicationModal.mayBeSaved'],
])('of a log that is answered with %i the user is told %s', async (status, message) => {
  const answers = { 'medication-events/d/log': { status } }
  const { state } = await outcomeOf([logMedicationRequest(dose)], { answers })
  expect(state.error.message).toBe(message)
})

test('a log whose answer comes after the password was given again frees its card, and is looked up', async () => {
  const log = lateAnswer<Answer>()
  const tokens = { accessToken: 'access-2', refreshToken: 'refresh-2' }
  const calls = fakeHttp(({ path }) => {
    if (path.endsWith('/log')) return log.answer
    return { body: path.endsWith('login') ? tokens : noEvents }
  })
  const store = createSignedInStore()
  store.dispatch(logMedicationRequest(dose))
  store.dispatch(signinRequest({ email: ANN, password: 'secret' }))
  await settled()
  log.give({})
  await settled()
  await settled()
  expect(store.getState().myCare.eventsBeingLogged).toEqual([])
  expect(calls.at(-1)?.path).toContain(SCHEDULE)
})

test('who logs an as-needed dose waits until it is shown', async () => {
  const log = { medicationEventId: null, medicationId: 'm', frequency: 'AS_NEEDED' } as const
  const answers = { 'medication-events': { body: { medicationEventId: 'd' } } }
  const { waits } = await outcomeOf([logAsNeededMedication(log)], { answers })
  expect(waits).toEqual(['CREATE_MEDICATION_EVENT', 'LOG_MEDICATION', 'GET_SCHEDULE_EVENTS'])
})

const failing = { status: 500 }

test.each<[string, UnknownAction, string[]]>([
  ['a log', logMedicationRequest(dose), []],
  ['a log that is taken back', unlogMedicationRequest(dose), []],
  [
    'a change of the plan',
    deleteMedicationRequest({ medicationId: 'm' }),
    ['DELETE_MEDICATION', 'GET_SCHEDULE_EVENTS'],
  ],
])('%s that is saved shows no error if the lists fail', async (_, action, covering) => {
  const answers = { [SCHEDULE]: failing, [MEDICATIONS]: failing }
  const { fetched, state, waits } = await outcomeOf([action], { answers })
  expect(fetched.sort()).toEqual([MEDICATIONS, SCHEDULE])
  expect(state.error.message).toBeUndefined()
  expect(waits).toEqual(covering)
})

test.each<[string, object, UnknownAction]>([
  [
    'loggedMedication',
    { 'Frequency Type': 'DAILY', id: 'DAILY' },
    logMedicationRequest({ ...dose, frequency: 'DAILY' }),
  ],
  ['untakeMedication', { medicationEventId: 'd' }, unlogMedicationRequest(dose)],
  ['loggedAppointment', { id: 'SCAN' }, logAppointmentRequest(appointment)],
  ['editedAppointment', { 'Appointment Type': 'SCAN' }, editAppointmentRequest(appointment)],
  [
    'editedMedication',
    { 'Frequency Type': 'CYCLIC' },
    editMedicationRequest({ medicationId: 'm', medicationData: { frequency: 'CYCLIC' } }),
  ],
])('%s is reported once, with %j', async (eventName, properties, action) => {
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties').mockImplementation()
  await outcomeOf([action])
  expect(track.mock.calls).toEqual([[eventName, expect.objectContaining(properties)]])
})

test('two quick taps add a medication once, and a tap after a failure tries again', async () => {
  const calls = fakeHttp(() => ({ status: 400 }))
  const store = createSignedInStore()
  for (const adds of [1, 2]) {
    store.dispatch(addMedication())
    store.dispatch(addMedication())
    await settled()
    expect(calls.filter(({ method }) => method === 'POST')).toHaveLength(adds)
  }
})

test("an added as-needed medication gets its first dose at the wizard's time", async () => {
  const time = toInstant('2026-06-16T21:30')
  const { calls, state } = await outcomeOf(
    [
      setMedicationToAddData({ name: 'Ibuprofen', frequency: 'AS_NEEDED', startDate: time, time }),
      addMedication(),
    ],
    {
      answers: {
        medications: { body: aMedication({ frequency: 'AS_NEEDED' }) },
        'medication-events': { body: { medicationEventId: 'd7' } },
      },
    },
  )
  const date = '2026-06-16T21:30:00-04:00'
  expect(calls.filter(({ method }) => method === 'POST')).toMatchObject([
    { path: 'api/v1/medications', body: { name: 'Ibuprofen', startDate: '2026-06-16' } },
    {
      path: 'api/v1/medication-events',
      body: { medicationId: 'm1', scheduleEventType: 'ONE_OFF', date },
    },
    { path: 'api/v1/medication-events/d7/log', body: { date } },
  ])
  expect(state.calendar.requestCaledarDateChange).toMatchObject({ date: '2026-06-16' })
})

const DOSE_IN_DOUBT = 'app.mycare.addAsRequiredMedication.doseInDoubt'

test.each([
  [200, 200, undefined],
  [500, 200, DOSE_IN_DOUBT],
  [200, 500, DOSE_IN_DOUBT],
])(
  'of a new as-needed medication whose dose is answered %i, and its log %i, the user is told %s',
  async (dose, log, message) => {
    const { state } = await outcomeOf(
      [setMedicationToAddData({ frequency: 'AS_NEEDED' }), addMedication()],
      {
        answers: {
          medications: { body: aMedication({ frequency: 'AS_NEEDED' }) },
          [MEDICATIONS]: { body: [aMedication()] },
          'medication-events': { status: dose, body: { medicationEventId: 'd7' } },
          'medication-events/d7/log': { status: log },
        },
      },
    )
    expect(state.error.message).toBe(message)
  },
)

test.each([
  [200, true, [[Route.ManageSchedule]]],
  [200, false, []],
  [422, true, []],
])(
  'an edit that is answered %i while its form is open (%s) leads to %j',
  async (status, isOpen, ways) => {
    jest.mocked(globalIsAt).mockReturnValue(isOpen)
    const edit = { medicationId: 'm', medicationData: {}, isNavigatedFromCyclesList: true }
    await outcomeOf([editMedicationRequest(edit)], { answers: { 'medications/m': { status } } })
    expect(jest.mocked(globalNavigate).mock.calls).toEqual(ways)
  },
)

test.each([
  ['2026-06-19T10:00:00-04:00', '2026-06-19'],
  ['2026-06-20T15:00:00-04:00', '2026-06-17'],
  [undefined, '2026-06-17'],
] as const)('an appointment of 20 June that is moved to %s leads to %s', async (startTime, day) => {
  const { calls, state } = await outcomeOf([
    setSelectedScheduleDate({ selectedDate: '2026-06-17' }),
    setEditAppointmentData(anAppointment('a', '2026-06-20T10:00')),
    editAppointmentRequest({ appointmentId: 'a', startTime }),
  ])
  expect(state.myCare.schedule.selectedDate).toBe(day)
  expect(calls.at(-1)?.path).toContain(`schedule?startDate=${addDays(day, -1)}`)
})

test("a medication deleted from its cycles' list does not lead back to that list", async () => {
  await outcomeOf([deleteMedicationRequest({ medicationId: 'm', isNavigatedFromCyclesList: true })])
  expect(globalGoBack).not.toHaveBeenCalled()
  expect(globalNavigate).toHaveBeenCalledWith(StackNavigatorRoute.ScheduleTopTabs)
})

test.each([
  [0, 'NOT_SET', 'NOT_SET'],
  [1, 'NOT_SET', 'SHOULD_SHOW'],
  [1, 'ALREADY_SHOWN', 'ALREADY_SHOWN'],
  [2, 'SHOULD_SHOW', 'ALREADY_SHOWN'],
] as const)(
  'one more than %i medications ends the hint and takes the coach marks from %s to %s',
  async (length, before, coachMarksState) => {
    const medications = Array.from({ length }, () => aMedication())
    const { state } = await outcomeOf([addMedication()], {
      myCare: { medications, showHint: true, coachMarksState: before },
    })
    expect(state.myCare).toMatchObject({ showHint: false, coachMarksState })
  },
)

test.each([
  [
    'medication',
    true,
    ['LOG_MEDICATION_MODAL'],
    { logMedication: { medicationEventId: 'e', date: toInstant(dose.date) } },
  ],
  [
    'appointment',
    true,
    ['LOG_APPOINTMENT_MODAL'],
    { logAppointment: { appointmentId: 'e', notes: '' } },
  ],
  ['medication', false, [], { logMedication: { medicationEventId: null } }],
] as const)(
  'a fetched %s (for logging: %s) opens %j',
  async (type, logEvent, modalsList, myCare) => {
    const { state } = await outcomeOf([getScheduleEventRequest({ type, eventId: 'e', logEvent })], {
      answers: {
        'medication-events/e': { body: aDose('e', dose.date) },
        'appointments/e': { body: anAppointment('e', dose.date) },
      },
      myCare: {
        logAppointment: { ...initialState.logAppointment, notes: "Another appointment's" },
      },
    })
    expect(state).toMatchObject({ myCare, modals: { modalsList } })
  },
)

describe.each([
  ['its own', 'd', 'a', false],
  ['one opened since', 'later', 'later', true],
])('the answer to a log, and the modal of %s', (_, doseId, appointmentId, isKept) => {
  const medications = [
    formatMedicationEvent(aDose(doseId, dose.date), { medicationHowToTakeMethods: [] }),
  ]
  const myCare = {
    logMedicationGroup: { ...initialState.logMedicationGroup, medications },
    logAppointment: { ...initialState.logAppointment, appointmentId, notes: 'Being typed' },
  }

  test.each([
    ['logMedicationGroup', logMedicationBulkRequest({ medicationEvents: [dose], date: dose.date })],
    ['logMedicationGroup', unlogMedicationBulkRequest({ medicationEvents: ['d'] })],
    ['logAppointment', logAppointmentRequest(appointment)],
    ['logAppointment', unlogAppointmentRequest(appointment)],
  ] as const)(`%s is ${isKept ? 'kept' : 'forgotten'} (%#)`, async (record, action) => {
    const { state } = await outcomeOf([action], { myCare })
    expect(state.myCare[record]).toEqual((isKept ? myCare : initialState)[record])
  })
})

describe.each([
  [
    'deletions',
    deleteAppointmentRequest(appointment),
    deleteMedicationRequest({ medicationId: 'm' }),
  ],
  [
    'edits',
    editAppointmentRequest(appointment),
    editMedicationRequest({ medicationId: 'm', medicationData: {} }),
  ],
])('%s', (_, ...actions) => {
  test.each([
    [404, true, [APPOINTMENTS, MEDICATIONS, SCHEDULE, SCHEDULE], 2],
    [404, false, [APPOINTMENTS, MEDICATIONS, SCHEDULE, SCHEDULE], 0],
    [500, true, [], 0],
  ])(
    'that end with %i while the records are open (%s) fetch %j, and leave them %i times',
    async (status, areOpen, lists, timesLeft) => {
      jest.mocked(globalIsAt).mockReturnValue(areOpen)
      const answers = { 'appointments/a': { status }, 'medications/m': { status } }
      const { fetched } = await outcomeOf(actions, { answers })
      expect(fetched.sort()).toEqual(lists)
      expect(globalGoBack).toHaveBeenCalledTimes(timesLeft)
    },
  )
})

test.each([500, 409])(
  'an as-needed dose whose log is answered with %i does not stand in the way of the next one',
  async (status) => {
    const calls = fakeHttp(({ method, path }) => {
      if (method === 'GET') return { body: path.includes('current/schedule') ? noEvents : [] }
      const count = calls.filter((call) => call.path === path).length
      if (path.endsWith('/log')) return { status: count === 1 ? status : 200 }
      return { body: { medicationEventId: `dose-${count}` } }
    })
    const log = { medicationEventId: null, medicationId: 'm', frequency: 'AS_NEEDED' } as const
    await senderTo(createSignedInStore())(
      logAsNeededMedication({ ...log, logDate: dose.date }),
      logAsNeededMedication({ ...log, logDate: dose.date }),
    )
    expect(calls.flatMap(({ path }) => path.match(/dose-.*/) ?? [])).toEqual([
      'dose-1/log',
      'dose-2/log',
    ])
  },
)

test('an as-needed dose that comes back without an id is not logged', async () => {
  const { calls } = await outcomeOf([
    createMedicationEventRequest({ medicationId: 'm', date: dose.date }),
  ])
  expect(calls.map(({ path }) => path)).toEqual(['api/v1/medication-events'])
})

test('doses that a change of zone has missed are shown after its confirmation', async () => {
  const medicationEvents = [aDose('d', dose.date)]
  const { fetched, state } = await outcomeOf([patchUpdateScheduleRequest()], {
    answers: { 'current/update-schedule': { body: { medicationEvents } } },
  })
  expect(state).toMatchObject({
    myCare: { tzChangeMissedMedications: medicationEvents },
    modals: { modalsList: ['TIMEZONE_CHANGE_CONFIRMATION_MODAL', 'MISSED_MEDICATIONS_MODAL'] },
  })
  expect(fetched.sort()).toEqual([MEDICATIONS, SCHEDULE])
})

test.each([
  [{}, false],
  [{ isAfterAuthenticationFlow: true }, true],
])(
  'user details asked for with %j bring the schedule; stored medications anew: %s',
  async (options, fetchesMedications) => {
    const { fetched } = await outcomeOf([getUserDetailsRequest(options)], {
      answers: { current: { body: { email: ANN, userRole: 'CARER' } } },
      myCare: { medications: [aMedication()] },
    })
    expect(fetched).toEqual(
      expect.arrayContaining([
        SCHEDULE,
        'medications/how-to-take',
        'medication-events/skip-reasons',
      ]),
    )
    expect(fetched.includes(MEDICATIONS)).toBe(fetchesMedications)
  },
)

test('an answer that is no list does not empty the medications', async () => {
  const medications = [aMedication()]
  const { state } = await outcomeOf([logMedicationRequest(dose)], {
    answers: { [MEDICATIONS]: { body: {} } },
    myCare: { medications },
  })
  expect(state.myCare.medications).toEqual(medications)
})

test('a sign-out leaves nothing of the plan, not even of an answer on its way', async () => {
  const { state } = await outcomeOf([logMedicationRequest(dose), logUserOut()], {
    myCare: { medications: [aMedication()] },
  })
  expect(state.myCare).toEqual(initialState)
})
