import { createSelector } from '@reduxjs/toolkit'

import { formatCalendarDate, formatDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { Dose } from '../logging/medication/types'
import type { MyCareState, WithMyCare } from '../types'
import { standingOf } from './items'
import { isAppointmentItem, isMedicationItem } from './kinds'
import { strengthOf } from './strength'
import type {
  AppointmentInModal,
  AppointmentItem,
  DoseGroupInModal,
  LogAppointmentRecord,
  MedicationItem,
} from './types'

type OpenedDose = MedicationItem | Omit<Dose, 'takeTime' | 'isTakenNow'>

const minuteText = (time?: Instant) => time && formatDate(time, 'YYYY-MM-DD HH:mm')

/** What a modal says of a dose. */
export function wordsOfDose(dose: OpenedDose) {
  const { dosage, dosageUnit } = strengthOf(dose)
  const { title, status, date, log } = dose
  return [title, status, minuteText(date), minuteText(log?.date), dosage, dosageUnit].join()
}

export const wordsOfAppointment = ({ title, startDate, location, contact }: AppointmentItem) =>
  [title, minuteText(startDate), location, contact].join()

/**
 * Whether the schedule can tell what has become of an item. It can't if that has no event yet, or if
 * its day was not fetched, nor while a log is being sent: the modal already shows what will be.
 */
const isTold = ({ eventsBeingLogged, scheduleRuns }: MyCareState, id: string, time: Instant) =>
  !eventsBeingLogged.includes(id) && !!scheduleRuns.shown[formatCalendarDate(time)]

const isOpen = ({ status }: OpenedDose) => status === 'SCHEDULED'

/** An open dose may change for as long as it is open. A log has to be as the user found it. */
function followDose<Opened extends OpenedDose>(myCare: MyCareState, opened: Opened) {
  const id = opened.medicationEventId
  if (!id || !isTold(myCare, id, standingOf(opened).time)) return opened
  const known = myCare.schedule.events
    .filter(isMedicationItem)
    .find(({ medicationEventId }) => medicationEventId === id)
  if (!known) return undefined
  if (isOpen(opened)) return isOpen(known) ? known : undefined
  return wordsOfDose(known) === wordsOfDose(opened) ? opened : undefined
}

function followAppointment(myCare: MyCareState, opened: AppointmentItem) {
  const id = opened.appointmentId
  if (!isTold(myCare, id, opened.startDate)) return opened
  return myCare.schedule.events
    .filter(isAppointmentItem)
    .find(({ appointmentId }) => appointmentId === id)
}

const getMyCare = ({ myCare }: WithMyCare) => myCare

// What the modals show: what they were opened on, as the schedule has it now, with what the user has
// entered since. Nothing once that has been logged elsewhere, or is gone.

export const getDoseInModal = createSelector([getMyCare], (myCare): Dose | undefined => {
  const { medication, takeTime, keepsDay, skipReasonType, skipReasonNotes, ...opened } =
    myCare.logMedication
  const dose = medication && followDose(myCare, { ...opened, medication })
  if (!dose) return undefined
  return {
    ...dose,
    takeTime: takeTime ?? dose.log?.date ?? dose.date,
    isTakenNow: !dose.medicationEventId && !keepsDay && !takeTime,
    keepsDay,
    skipReasonType,
    skipReasonNotes,
  }
})

export const getDoseGroupInModal = createSelector(
  [getMyCare],
  (myCare): DoseGroupInModal | undefined => {
    const { medications: opened, takeTime } = myCare.logMedicationGroup
    const medications = opened.flatMap((dose) => followDose(myCare, dose) ?? [])
    const isMedicationGroupLogged = opened.every(({ isLogged }) => isLogged)
    const isWhole = medications.length === opened.length
    if (medications.length === 0 || (isMedicationGroupLogged && !isWhole)) return undefined
    return { medications, isMedicationGroupLogged, date: medications[0].date, takeTime }
  },
)

const isFilled = (record: LogAppointmentRecord): record is LogAppointmentRecord & AppointmentItem =>
  !!record.appointmentId && !!record.startDate

/** While a note is being written, its appointment stays: nothing that was typed is thrown away. */
export const getAppointmentInModal = createSelector(
  [getMyCare],
  (myCare): AppointmentInModal | undefined => {
    const { logAppointment: opened } = myCare
    if (!isFilled(opened)) return undefined
    const appointment = followAppointment(myCare, opened)
    const { status, notes, noteBefore } = opened
    if (noteBefore !== undefined) return { ...(appointment ?? opened), notes, noteBefore }
    return appointment?.status === status ? appointment : undefined
  },
)
