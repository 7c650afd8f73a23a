/*
 * Checks medication bodies, keeps the medications of a plan and shapes them for the app. Adding
 * and editing both pass through readMedication before the plan is touched. Once a dose was logged,
 * an edit also keeps a copy of the medication as it was, and asPlannedOn steps back through these
 * copies to find what held on an earlier day. Medications are changed in place and deleted by
 * date, so lookups go through the filter for those in use.
 */
import type { CalendarDate } from '@/core/time/dates'
import { BaseFrequencies } from '@/schedule/carePlan/frequencies'
import type { Count, MedicationRecord } from '@/schedule/carePlan/types'
import { isDay } from '@backend/core/days'
import { demand, found } from '@backend/core/refusal'
import { cyclesOf, endOfTreatment } from './cycles'
import { newId } from './rules'
import type { CarePlan, Edit, Medication } from './types'

export type MedicationBody = Pick<
  MedicationRecord,
  'name' | 'dosage' | 'dosageUnit' | 'frequency' | 'startDate' | 'timezone'
> &
  Partial<Pick<MedicationRecord, 'howToTake' | 'notes' | 'endDate' | 'careplan'>> & {
    snomedId?: string | null
    schedule?: { days?: Count[]; times: string[]; months?: number }
    recurringSchedule?: { lengthDays: Count; numberOfCycles?: Count | null }
  }

function readSchedule({ frequency, schedule }: MedicationBody) {
  if (frequency === 'AS_NEEDED') return undefined
  demand(
    schedule?.times?.length && schedule.times.every((time) => /^\d\d:\d\d$/.test(time)),
    'times',
  )
  // Dose ids are built from the time, so a repeated time would give two doses one id. Sorting as
  // text is also sorting by clock, since hours have two digits: 20:00, 08:00, 08:00 become
  // 08:00:00, 20:00:00.
  const times = [...new Set(schedule.times)].sort().map((time) => `${time}:00`)
  if (frequency === 'DAILY') return { days: [], times }
  if (frequency === 'INTERVAL_MONTHS') {
    demand(schedule.months, 'months')
    return { days: [], times, months: schedule.months }
  }
  demand(schedule.days?.length, 'days')
  // The days may arrive as text, such as "3".
  return { days: schedule.days.map(Number), times }
}

function readTreatment(
  { frequency, recurringSchedule, startDate }: MedicationBody,
  before?: Medication,
) {
  if (frequency !== 'CYCLIC') return undefined
  // A missing length becomes NaN, which is not above zero and so fails the demand below.
  const lengthDays = Number(recurringSchedule?.lengthDays)
  demand(lengthDays > 0, 'the length of a cycle')
  // Moved cycles outlive an edit only while start and length stay the same. A change of the number
  // of cycles alone keeps them.
  const keepsItsCycles =
    before?.startDate === startDate && before.treatment?.lengthDays === lengthDays
  // A number of cycles that is missing or zero becomes null.
  return {
    lengthDays,
    numberOfCycles: Number(recurringSchedule?.numberOfCycles) || null,
    moves: keepsItsCycles ? before.treatment!.moves : {},
  }
}

/** A change brings the whole medication: what it leaves out is no longer set. */
export function readMedication(body: MedicationBody, before?: Medication) {
  const { name, dosage, dosageUnit, frequency, startDate, timezone, endDate = null } = body
  demand(name && dosage && dosageUnit && timezone, 'a name, a dose and a zone')
  demand(Object.values(BaseFrequencies).includes(frequency), 'a frequency')
  // Days written year first compare correctly as text. An end on the start day itself is accepted.
  demand(
    isDay(startDate) && (!endDate || endDate >= startDate),
    'a start that is not after the end',
  )
  return {
    name,
    dosage,
    dosageUnit,
    frequency,
    startDate,
    endDate,
    timezone,
    externalId: body.snomedId ?? null,
    howToTake: body.howToTake ?? null,
    notes: body.notes ?? '',
    schedule: readSchedule(body),
    treatment: readTreatment(body, before),
    careplan: body.careplan ?? before?.careplan,
  }
}

export function addMedication(plan: CarePlan, body: MedicationBody, now: number) {
  // The body is read before the id is given, so a refused one uses up no id.
  const medication: Medication = {
    ...readMedication(body),
    medicationId: newId(plan, 'medication'),
    dateCreated: new Date(now).toISOString(),
    dateDeleted: null,
    edits: [],
  }
  plan.medications.push(medication)
  return medication
}

/** The ids of the medications of which a dose was logged. */
function idsOfLogged({ doses }: CarePlan) {
  // A skipped dose counts too, as it also carries a log.
  const logged = [...doses.values()].filter(({ log }) => log)
  return new Set(logged.map(({ medicationId }) => medicationId))
}

export function editMedication(
  plan: CarePlan,
  medication: Medication,
  body: MedicationBody,
  day: CalendarDate,
) {
  const changed = readMedication(body, medication)
  // The copy has to be made before Object.assign overwrites the medication. A start later than the
  // day of the edit makes it a pause.
  const edit = { day, before: { ...medication }, isPause: changed.startDate > day }
  const isLogged = idsOfLogged(plan).has(medication.medicationId)
  // Until a dose was logged no copy is kept, so an edit also rewrites the days gone by.
  const edits = isLogged ? [...medication.edits, edit] : medication.edits
  return Object.assign(medication, changed, { edits })
}

/** A start or end that was corrected later holds for the past, too. The end of a pause corrects nothing. */
function planBefore(after: Medication, { day, before, isPause }: Edit): Medication {
  const { startDate, endDate, dateDeleted } = after
  // Take a pause that was set on 17 June. A start of 17 or 22 June leaves the older start in force
  // for the days before, while 16 June counts as a correction and replaces it.
  const corrected = isPause && startDate >= day ? {} : { startDate, endDate }
  return { ...before, ...corrected, dateDeleted }
}

/** An edit leaves the days before it as they were. */
export const asPlannedOn = (day: CalendarDate, medication: Medication) =>
  medication.edits.filter((edit) => day < edit.day).reduceRight(planBefore, medication)

export const medicationsInUse = (plan: CarePlan) =>
  plan.medications.filter(({ dateDeleted }) => !dateDeleted)

export const findMedication = (plan: CarePlan, id: string) =>
  found(
    medicationsInUse(plan).find(({ medicationId }) => medicationId === id),
    'medication',
  )

/** A medication as the app gets it. One whose last cycle is over has ended. */
export function recordOf(medication: Medication, today: CalendarDate): MedicationRecord {
  // The edits and the raw treatment, with its moves, stay out of the record.
  const { treatment, edits, ...record } = medication
  if (!treatment) return record
  const { lengthDays, numberOfCycles } = treatment
  const lastDay = endOfTreatment(medication)
  // A set end date wins. Otherwise the last day shows only once it has passed: a treatment that
  // ends today still has no end date.
  return {
    ...record,
    endDate: record.endDate ?? (lastDay && lastDay < today ? lastDay : null),
    recurringSchedule: { lengthDays, numberOfCycles, cycles: cyclesOf(medication, today) },
  }
}

/** The app tells by the mark what an edit will change. */
export function markedRecordsOf(plan: CarePlan, medications: Medication[], today: CalendarDate) {
  const logged = idsOfLogged(plan)
  return medications.map((medication) => ({
    ...recordOf(medication, today),
    logged: logged.has(medication.medicationId),
  }))
}
