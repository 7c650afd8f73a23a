import type { CalendarDate } from '@/core/time/dates'
import { setPhoneZone, zonesAroundUtc } from '@test/phoneZone'
import { aDose, aMedication, anAppointment, answersTo, aQuestionnaire } from '@test/scheduleRecords'
import {
  getAllActiveAppointments,
  getAllCompletedAppointments,
  getAllCompletedMedications,
  getSortedMedications,
} from './carePlan/selectors'
import { getMissedMedicationDates } from './daily/selectors'
import { formatScheduleEvents } from './events/items'
import { getScheduleBadge } from './events/selectors'
import { getAmountOfCompletedEventsToday } from './events/todaySelectors'
import type { ScheduleData } from './events/types'
import { initialState } from './initialState'
import type { MyCareState } from './types'

const TODAY: CalendarDate = '2026-06-17'

const stateWith = (fields: Partial<MyCareState>) => ({
  myCare: { ...initialState, ...fields },
  calendar: { currentDate: TODAY, calendarDates: [], requestCaledarDateChange: null },
})

function stateWithEvents(data: Partial<ScheduleData>) {
  const events = formatScheduleEvents({ ...data, constants: { medicationHowToTakeMethods: [] } })
  return stateWith({ schedule: { selectedDate: '2026-06-01', events, loading: false } })
}

const busyDay = () =>
  stateWithEvents({
    medication_events: [
      aDose('yesterday', '2026-06-16T23:59'),
      aDose('overdue', `${TODAY}T00:00`),
      aDose('taken', `${TODAY}T08:00`, { status: 'LOGGED' }),
      aDose('skipped', `${TODAY}T08:00`, { status: 'SKIPPED' }),
      aDose('ahead', `${TODAY}T23:59`),
    ],
    appointments: [
      anAppointment('overdue', `${TODAY}T09:00`),
      anAppointment('attended', `${TODAY}T07:00`, { status: 'LOGGED' }),
    ],
    questionnaire_events: [
      aQuestionnaire('later', '2026-06-20'),
      aQuestionnaire('open', '2026-06-16', { projectUuid: 'p1' }),
      aQuestionnaire('done', TODAY, {
        projectUuid: 'p2',
        logs: answersTo('abcdef', `${TODAY}T07:00`),
      }),
    ],
  })

describe.each(zonesAroundUtc)('in $zone', ({ zone }) => {
  setPhoneZone(zone)
  beforeEach(() => jest.useFakeTimers({ now: new Date(`${TODAY}T10:00`) }))
  afterEach(() => jest.useRealTimers())

  test("the badge counts today's items as they become overdue, whatever day is selected", () => {
    const day = busyDay()
    const badgeAt = (time: string) => getScheduleBadge(day, Date.parse(`${TODAY}T${time}`))
    expect(badgeAt('08:30')).toEqual({ value: 2, formatted: '2' })
    expect(badgeAt('10:00')).toEqual({ value: 3, formatted: '3' })
  })

  test('a day is missed for an open dose, unless its medicine was entered only later', () => {
    const medication = aMedication({ dateCreated: '2026-06-15T18:00:00Z' })
    const missed = getMissedMedicationDates(
      stateWithEvents({
        medication_events: [
          aDose('before', '2026-06-14T08:00', { medication }),
          aDose('taken', '2026-06-16T08:00', { medication, status: 'LOGGED' }),
          aDose('open', `${TODAY}T08:00`, { medication }),
        ],
      }),
    )
    expect([...missed]).toEqual([TODAY])
  })

  test("today's counts take a skipped dose as not done", () => {
    expect(getAmountOfCompletedEventsToday(busyDay())).toEqual({
      allMedications: 4,
      allAppointments: 2,
      allQuestionnaires: 2,
      amountOfEvents: 8,
      loggedMedications: 1,
      loggedAppointments: 1,
      completedQuestionnaires: 1,
      completedEvents: 3,
      completedQuestionnairesByProject: { p1: 0, p2: 1 },
    })
  })

  test('a medication is completed from its last day on, an appointment from its start', () => {
    const endless = aMedication({ startDate: '2026-06-02' })
    const [endsToday, endsTomorrow] = [
      aMedication({ endDate: TODAY }),
      aMedication({ endDate: '2026-06-18' }),
    ]
    const [begun, coming] = [
      anAppointment('a', `${TODAY}T09:59`),
      anAppointment('b', `${TODAY}T10:00`),
    ]
    const state = stateWith({
      medications: [endless, endsToday, endsTomorrow],
      appointments: [begun, coming],
    })
    expect(getSortedMedications(state)).toEqual([endsTomorrow, endless])
    expect(getAllCompletedMedications(state)).toEqual([endsToday])
    expect(getAllActiveAppointments(state)).toEqual([coming])
    expect(getAllCompletedAppointments(state)).toEqual([begun])
  })
})
