import { act, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { Route } from '@/core/navigation/routes'
import { setShouldAskForPermissions } from '@/core/permissions/actions'
import { buildSettings } from '@/platform/buildSettings'
import { addMedicationRequest } from '@/schedule/carePlan/requests'
import { selectMedicationToAddData } from '@/schedule/carePlan/selectors'
import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import {
  notifyKit,
  notificationCentre as phone,
  pressNotification,
} from '@walks/support/notificationCentre'
import {
  arriveAt,
  goTo,
  leaveAndReturn,
  press,
  pressTestId,
  see,
  wait,
} from '@walks/support/person'
import { walk } from '@walks/support/walk'

const isAndroid = Platform.OS === 'android'
const DENIED = 0
const AUTHORISED = 1
const NOT_ASKED = isAndroid ? DENIED : -1

const addLetrozole = (control: Control) =>
  carePlan(control).addMedication({
    name: 'Letrozole',
    endDate: '2026-06-17',
    schedule: { times: ['11:00'] },
  })

/** A patient with one dose to come, on a phone that is set so. */
const onPhone = (settings: Partial<typeof phone>) => ({
  signedInAs: 'empty' as const,
  prepare: (control: Control) => {
    Object.assign(phone, settings)
    return addLetrozole(control)
  },
})

const planned = () => [...phone.planned.values()]

walk(
  'the phone holds the first reminders of the backend, as many as it can; one to log opens the symptoms',
  async ({ control }) => {
    await wait(1500)
    const path = 'api/v1/current/notifications'
    const schedule: { date: string }[] = await control.sendAs(patients.demo.email, 'GET', path)
    expect(schedule.length).toBeGreaterThan(64)
    expect(planned().map(({ trigger }) => trigger.timestamp)).toEqual(
      schedule.slice(0, isAndroid ? 49 : 63).map(({ date }) => Date.parse(date)),
    )
    expect(phone.channels).toEqual(isAndroid ? [planned()[0].notification.android?.channelId] : [])

    const toLog = planned().find(({ notification }) => notification.data?.itemId === 'symptoms')!
    await act(async () => pressNotification(toLog.notification))
    await leaveAndReturn()
    await arriveAt(Route.SelectSymptom)
  },
  { signedInAs: 'demo' },
)

walk(
  'the reminders are fetched once at the start and on a return, as is the account, and follow a new medicine',
  async ({ control, dispatch, getState }) => {
    async function fetches() {
      await wait(1500)
      const requests = await control.requests()
      await control.forgetRequests()
      return ['/current/notifications', '/current'].map(
        (path) => requests.filter((request) => request === `GET /api/v1${path}`).length,
      )
    }
    expect(await fetches()).toEqual([1, 1])
    await leaveAndReturn()
    expect(await fetches()).toEqual([1, 1])

    const medicationData = {
      ...selectMedicationToAddData(getState()),
      name: 'Senna',
      dosage: '15',
      dosageUnit: 'mg',
      frequency: 'DAILY' as const,
      startDate: '2026-06-17',
      times: ['21:00'],
    }
    await dispatch(
      addMedicationRequest({
        medicationData,
        isAsNeeded: false,
        timezone: 'America/New_York',
      }),
    )
    await wait(1500)
    expect(planned().map(({ notification }) => notification.body)).toContain('Time to take Senna')
  },
  {
    signedInAs: 'demo',
    stored: { permissions: { notifications: { permissionState: 'GRANTED' } } },
  },
)

walk(
  'a phone that has not asked yet does so at the start, and a press opens its dose once',
  async ({ getState }) => {
    await wait(1500)
    await act(async () => pressNotification(planned()[0].notification))
    await leaveAndReturn()
    await press('Mark as taken')
    await wait(1500)
    expect(planned()).toEqual([])
    await leaveAndReturn()
    await wait()
    expect(getState().modals.modalsList).not.toContain('LOG_MEDICATION_MODAL')

    phone.status = DENIED
    await leaveAndReturn()
    expect(getState().permissions.notifications.permissionState).toBe('DECLINED')
  },
  onPhone({ status: NOT_ASKED }),
)

walk(
  'reminders that were refused are planned once the phone’s settings allow them',
  async () => {
    await wait(1500)
    expect(planned()).toEqual([])
    phone.status = AUTHORISED
    await leaveAndReturn()
    await wait(1500)
    expect(planned()).toHaveLength(1)
  },
  onPhone({ status: DENIED, answer: DENIED }),
)

walk(
  'after a refusal the prompt is put off; the battery prompt follows only where it helps, and once',
  async ({ dispatch, getState }) => {
    await dispatch(
      setShouldAskForPermissions({
        permissionsToAskFor: ['PUSH_NOTIFICATIONS', 'BATTERY_OPTIMISATION'],
      }),
    )
    await see('Get reminded on time')
    await press('Not now')
    if (isAndroid) {
      await see('Battery management')
      await press('Not now')
    }
    await wait()
    await dispatch(setShouldAskForPermissions({ permissionsToAskFor: ['BATTERY_OPTIMISATION'] }))
    await wait()
    expect(getState().modals.modalsList).toEqual([])
    expect(getState().permissions.notifications).toEqual({
      permissionState: 'DECLINED',
      modalReminderLastSeen: expect.stringContaining('2026-06-17T14:00'),
    })
    expect(planned()).toEqual([])
  },
  onPhone({ status: NOT_ASKED, answer: DENIED, isBatteryOptimised: true }),
)

walk(
  'Android is asked for exact alarms until it allows them, and to spare the app its battery saving',
  async ({ dispatch, getState }) => {
    // Away from Home, which fetches by itself at each return to the app.
    await goTo(Route.DailySchedule)
    await press('Go to settings')
    expect(notifyKit.openAlarmPermissionSettings).toHaveBeenCalled()
    await leaveAndReturn()
    expect(screen.queryByRole('button', { name: /Dismiss|Close/ })).toBeNull()
    expect(planned()).toEqual([])

    phone.canSetExactAlarms = true
    await leaveAndReturn()
    await see('You have successfully enabled alarm permissions.')
    await press('Dismiss')
    await wait()
    expect(planned()).toHaveLength(1)

    await dispatch(setShouldAskForPermissions({ permissionsToAskFor: ['BATTERY_OPTIMISATION'] }))
    await pressTestId(/BatteryGoToSettings/)
    expect(notifyKit.openBatteryOptimizationSettings).toHaveBeenCalled()
    expect(getState().permissions.batteryOptimisation.permissionState).toBe('GRANTED')
  },
  {
    ...onPhone({ canSetExactAlarms: false, isBatteryOptimised: true }),
    onlyOn: 'android',
    stored: { permissions: { batteryOptimisation: { permissionState: 'NOT_SET' } } },
  },
)

describe.each([
  { setting: undefined, status: NOT_ASKED, rings: false },
  { setting: 'yes', status: NOT_ASKED, rings: true },
  { setting: 'yes', status: AUTHORISED, rings: true },
])('with CRITICAL_ALERTS $setting and the permission $status', ({ setting, status, rings }) => {
  beforeEach(() => void Object.assign(buildSettings, { CRITICAL_ALERTS: setting }))
  afterEach(() => void delete buildSettings.CRITICAL_ALERTS)

  walk(
    `a muted iPhone rings: ${rings}`,
    async () => {
      await wait(1500)
      expect(phone.ringsWhenMuted).toBe(rings)
      expect(planned().map(({ notification }) => notification.ios?.critical)).toEqual([rings])
    },
    { ...onPhone({ status }), onlyOn: 'ios' },
  )
})
