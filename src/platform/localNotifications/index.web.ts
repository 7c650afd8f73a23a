import { openBrowserStore } from '../browserStore'
import { buildSettings } from '../buildSettings'
import { drawBanners } from './banners'
import { inTurn } from './inTurn'
import type { AuthorizationStatus, LocalNotifications, TimedNotification } from './types'

const LOOK_EVERY = 500

// What a phone would keep for the app: its user's answers, and the notifications.
const phone = openBrowserStore('notifications')

/** A question stands for the phone's prompt and for its settings. */
const ask = (key: string, question: string) => phone.setItem(key, String(window.confirm(question)))

async function getAuthorizationStatus(): Promise<AuthorizationStatus> {
  if (buildSettings.NOTIFICATIONS !== 'ask') return 'authorised'
  const answer = await phone.getItem('isAllowed')
  if (answer === null) return 'notDetermined'
  return answer === 'true' ? 'authorised' : 'denied'
}

const askToAllow = () => ask('isAllowed', 'Allow notifications?')

const read = async (): Promise<TimedNotification[]> =>
  JSON.parse((await phone.getItem('planned')) ?? '[]')

const change = (changed: (all: TimedNotification[]) => TimedNotification[]) =>
  inTurn(async () => phone.setItem('planned', JSON.stringify(changed(await read()))))

const without = (id: string) => (all: TimedNotification[]) => all.filter((one) => one.id !== id)
const soonestFirst = (a: TimedNotification, b: TimedNotification) => a.timestamp - b.timestamp
const isDue = ({ timestamp }: TimedNotification) => timestamp <= Date.now()

export const localNotifications: LocalNotifications = {
  getAuthorizationStatus,
  requestPermission: () => askToAllow().then(getAuthorizationStatus),
  openSettings: askToAllow,
  requestCriticalAlerts: async () => {},

  // As on iOS.
  canSetExactAlarms: async () => true,
  openAlarmSettings: async () => {},
  isBatteryOptimised: async () => false,
  openBatterySettings: async () => {},
  prepareChannel: async () => {},

  schedule: (timed) => change((all) => [...without(timed.id)(all), timed].sort(soonestFirst)),
  getPendingIds: async () => (await read()).filter((one) => !isDue(one)).map(({ id }) => id),
  cancelAll: () => change(() => []),
  cancelPlannedBut: (keptIds) =>
    change((all) => all.filter((one) => isDue(one) || keptIds.includes(one.id))),
  cancelShownBut: (stillStands) =>
    change((all) => all.filter((one) => !isDue(one) || stillStands(one.id))),

  /** /?reminder=<id> opens the app as a press on that notification would. */
  async getOpeningPress() {
    const id = new URLSearchParams(location.search).get('reminder')
    return (await read()).find((one) => one.id === id) ?? null
  },
  onPress(listener) {
    if (buildSettings.HIDE_BANNERS) return () => {}
    const press = (pressed: TimedNotification) => {
      change(without(pressed.id))
      listener(pressed)
    }
    const look = async () => drawBanners((await read()).filter(isDue), press)
    const timer = setInterval(look, LOOK_EVERY)
    return () => clearInterval(timer)
  },
}
