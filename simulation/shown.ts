import { getUserEmail } from '@/accounts/user/selectors'
import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import { DAY } from '@/core/time/durations'
import { toInstant } from '@/core/time/instants'
import { dayOfLog } from '@/core/time/logTime'
import { nextReminders } from '@/notifications/reminders/nextReminders'
import { device } from '@/platform/device'
import { localNotifications } from '@/platform/localNotifications'
import type { TimedNotification } from '@/platform/localNotifications/types'
import { getAllMedications } from '@/schedule/carePlan/selectors'
import type { MedicationRecord } from '@/schedule/carePlan/types'
import { standingOf } from '@/schedule/events/items'
import { isMedicationItem, isOpenDose, keyOf } from '@/schedule/events/kinds'
import { getActiveScheduleEvents, getScheduleEvents } from '@/schedule/events/selectors'
import type { MedicationEvent } from '@/schedule/events/types'
import { daysFrom } from '@/schedule/events/windows'
import type { LogEntry } from '@/tracking/log/types'
import type { Control } from '@e2e/support/Control'
import { storedItems } from '@test/phoneServices'
import type { Phone } from './phone'
import { planOf } from './records'

const ISO_LENGTH = toInstant(0).length

/** The doses of the selected day. */
export const dosesShownOn = ({ state }: Phone) =>
  getActiveScheduleEvents(state).filter(isMedicationItem)

const doseText = ({ medicationEventId, status }: MedicationEvent) =>
  `${medicationEventId} ${status}`
const logText = ({ logId, data }: LogEntry) => `${logId} ${JSON.stringify(data)}`
const medicineText = ({ schedule, timezone, ...medicine }: MedicationRecord) => {
  const { medicationId, dosage, notes, endDate } = medicine
  return JSON.stringify([medicationId, dosage, notes, endDate, schedule?.times, timezone])
}
/**
 * The reminders of doses in the next 24 hours: a phone cannot hold all later ones. Their ids end
 * with their time.
 */
const nextDoses = (reminders: string[]) =>
  reminders.filter(
    (id) => id.startsWith('medication') && id.slice(-ISO_LENGTH) < toInstant(Date.now() + DAY),
  )

/** Today's reminders on show of doses that are not to be taken, or only later. */
function untrueReminders({ state }: Phone) {
  const due = getScheduleEvents(state)
    .filter((item) => isMedicationItem(item) && isOpenDose(item) && item.timestamp <= Date.now())
    .map(keyOf)
  const planned: TimedNotification[] = JSON.parse(storedItems.get('planned') ?? '[]')
  return planned
    .filter(({ timestamp }) => timestamp <= Date.now() && isDateCurrent(timestamp))
    .filter(({ data }) => data.eventType === 'medication')
    .filter(({ data }) => !due.includes(`medication-${data.itemId}`))
    .map(({ id }) => id)
}

const shownOn = async (phone: Phone) => ({
  "today's doses": dosesShownOn(phone).map(doseText),
  "today's logs": Object.values(phone.state.dashboard.logs).flat().map(logText),
  medicines: getAllMedications(phone.state).map(medicineText),
  reminders: nextDoses(await localNotifications.getPendingIds()),
  'untrue reminders': untrueReminders(phone),
})

async function storedFor(
  user: string,
  control: Control,
): Promise<Awaited<ReturnType<typeof shownOn>>> {
  const ask = (path: string) => control.sendAs(user, 'GET', `api/v1/current/${path}`)
  const { medication_events } = await planOf(control, daysFrom(Date.now()), user)
  const logs: LogEntry[] = await control.send('GET', `logs/${user}`)
  const today = formatCalendarDate(Date.now())
  const isOfToday = (dose: MedicationEvent) => formatCalendarDate(standingOf(dose).time) === today
  const reminders = nextReminders(await ask('notifications'), Date.now(), device.os)
  return {
    // An as-needed dose that was made but never logged does not count.
    "today's doses": medication_events
      .filter(isOfToday)
      .filter(
        ({ medication, status }) => medication.frequency !== 'AS_NEEDED' || status !== 'SCHEDULED',
      )
      .map(doseText),
    "today's logs": logs.filter(({ date }) => dayOfLog(date) === today).map(logText),
    medicines: (await ask('medications')).map(medicineText),
    reminders: nextDoses(reminders.map(({ id }) => id)),
    'untrue reminders': [],
  }
}

/** Where a phone that has heard of everything shows something else than the backend holds. */
export async function faultsShownOn(phone: Phone, control: Control) {
  const shown = await shownOn(phone)
  const stored = await storedFor(getUserEmail(phone.state), control)
  return (Object.keys(shown) as (keyof typeof shown)[])
    .map((what) => [what, shown[what].sort().join(', '), stored[what].sort().join(', ')])
    .filter(([, here, there]) => here !== there)
    .map(([what, here, there]) => `the phone shows ${what} as ${here}, but there are ${there}`)
}
