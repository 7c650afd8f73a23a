import { clearToastNotification } from '@/core/errors/actions'
import { getErrorMessage } from '@/core/errors/selectors'
import { Route } from '@/core/navigation/routes'
import { carePlan } from '@e2e/schedule/carePlan'
import { goTo, leaveAndReturn, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const granted = { permissionState: 'GRANTED' }

walk(
  'what nobody asked for fails in silence, as screens open and at a return to the app',
  async ({ control, dispatch, getState }) => {
    await goTo(Route.Track)
    await wait()
    // A failing health check would put one screen in the place of all.
    await control.fail({ path: '_health' }, { path: '', status: 500 })
    const occasions = {
      steps: () => goTo(Route.LogSteps),
      devices: () => goTo(Route.SettingsConnectedDevices),
      settings: () => goTo(Route.SettingsRoot),
      details: () => goTo(Route.SettingsCancerAndPersonalDetails),
      return: leaveAndReturn,
    }
    const told: Record<string, string | undefined> = {}
    for (const [occasion, come] of Object.entries(occasions)) {
      await come()
      await wait()
      told[occasion] = getErrorMessage(getState())
      await dispatch(clearToastNotification())
    }
    expect(told).toEqual({})

    await press('Retry')
    await see(/something went wrong/)
    await wait(1000)
    await control.heal()
    await press('Retry')
    await see('Breast')
  },
  {
    signedInAs: 'demo',
    stored: { permissions: { healthApps: { appleHealth: granted, googleFit: granted } } },
  },
)

walk(
  'an answer that was saved is not followed by a message of the list that could not be fetched',
  async ({ control, getState }) => {
    await goTo(Route.DailySchedule)
    await press(/QLQ-C30 questionnaire/)
    await press('Participate')
    await press('Start')
    await control.fail({ path: 'current/questionnaires', status: 500 })
    await press('2 - A little', 'radio')
    await press('Next')
    await see('2/30')
    await wait()
    expect(await control.requests()).toContain('GET /api/v1/current/questionnaires')
    expect(getErrorMessage(getState())).toBeUndefined()
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addQuestionnaire({
        questionnaireUserEventId: 'due',
        questionnaireType: 'QLQC30',
        date: '2026-06-17',
      }),
  },
)
