import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { arriveAt, goTo, press, pressBackKey, see } from '@walks/support/person'
import { walk } from '@walks/support/walk'

walk('a version that is too old gives way to its update', () => arriveAt(Route.ForceUpdate), {
  prepare: (control) =>
    control.changeService({ appVersion: { latest: '9.0.0', minimum: '9.0.0', releaseNotes: '' } }),
})

walk('a fault of the service is told', () => arriveAt(Route.DownTime), {
  prepare: (control) => control.changeService({ health: { ok: false } }),
})

walk('a tester can choose another backend', async () => {
  await press(/Already have/, 'link')
  await goTo(Route.APISelection)
  await see('Choose API host')
})

walk(
  'the back key does not lead from the loading screen into the tabs',
  async () => {
    await pressBackKey()
    expect(globalGetCurrentRoute()?.name).toBe(Route.AuthLoading)
    await arriveAt(StackNavigatorRoute.Dashboard)
  },
  { signedInAs: 'empty', onlyOn: 'android', startsWhileLoading: true },
)
