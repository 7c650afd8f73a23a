import type { WeightUnitId } from '@/accounts/user/units'
import {
  boolean,
  date,
  figure,
  id,
  isRecord,
  listOf,
  number,
  or,
  orEmpty,
  orNone,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { Faults, Reader } from '@/core/reading/readers'
import { anAppointment } from '@/schedule/carePlan/readers'
import type { EventStatus } from '@/schedule/carePlan/types'
import { aLogEntry, symptomLevels } from '@/tracking/log/readers'
import type { BloodPressureData, LogClass } from '@/tracking/log/types'
import type {
  ActivityTotal,
  DailyAnswer,
  LogGroup,
  PeriodAnswer,
  Read,
  ReportActivity,
  ReportDay,
  ReportDose,
  ReportMedication,
  ReportSymptom,
  ShownMedication,
} from './answers'

type Adherence = NonNullable<PeriodAnswer['medicationAdherence']>
type StepsTotal = NonNullable<PeriodAnswer['stepsTotal']>

/** Reads each list by itself, to tell which of them only seem to be empty. */
const reportOf =
  <Answer extends object>(readers: { [Name in keyof Answer]: Reader<Answer[Name]> }) =>
  (value: unknown, faults: Faults) => {
    if (!isRecord(value)) return undefined
    const unread: string[] = []
    const lists = Object.entries<Reader<unknown>>(readers).map(([name, read]) => {
      const own: Faults = new Set()
      const list = read(value[name], own)
      if (own.has('list')) unread.push(name)
      for (const fault of own) faults.add(fault)
      return [name, list]
    })
    return { ...Object.fromEntries(lists), unread } as Read<Answer>
  }

// Beside a day or a symptom, which tells of its logs without them.
const items = or(listOf(aLogEntry), [])

/** Null for a figure that nobody knows: a clinician would take a 0 for measured. */
const known = or(figure, null)
const counted = or(number, null)

const aSymptomType = record<ReportSymptom['log']>(
  {
    identifier: word,
    name: orEmpty(text),
    logClass: orEmpty<LogClass>(text),
    logTypeId: or(number, null),
  },
  { levels: symptomLevels, comment: text, deprecated: boolean },
)

const aSymptom = record<ReportSymptom>(
  { log: aSymptomType, items, count: counted },
  { grade: counted },
)

const anActivityType = record<ActivityTotal['log']>({ identifier: word, name: orEmpty(text) })
const anActivity = record<ReportActivity>({
  log: anActivityType,
  total: figure,
  count: counted,
})
const aTotal = record<ActivityTotal>({ log: anActivityType, total: figure })

const aDay = record<ReportDay>({ date, count: or(number, 0), items })

const aMedication = record<ReportMedication>(
  { name: orEmpty(text), frequency: orEmpty(text), total: counted },
  { dosage: figure, dosageUnit: text, taken: counted, skipped: counted, missed: counted },
)

const adherence = record<Adherence>(
  {},
  {
    medications: orNone(aMedication),
    taken: counted,
    total: counted,
    asNeeded: counted,
    adherence: counted,
    skipped: counted,
  },
)

const logs = orNone(aLogEntry)

const bloodPressure = record<BloodPressureData>({ systolic: figure, diastolic: figure })

export const aPeriodReport = reportOf<PeriodAnswer>({
  symptoms: orNone(aSymptom),
  activities: orNone(anActivity),
  steps: orNone(aTotal),
  stepsTotal: or(record<StepsTotal>({}, { dailyAvg: known, total: known }), null),
  days: orNone(aDay),
  temperatures: orNone(record({ items: logs, avg: known })),
  weights: orNone(record({ items: logs, avg: known, unit: orEmpty<WeightUnitId>(text) })),
  sleep: orNone(record({ items: logs, avgScore: known, avgSleepDuration: known })),
  bloodPressures: orNone(record({ items: logs, avg: or(bloodPressure, null) })),
  medicationAdherence: or(adherence, null),
})

const groups = orNone(record<LogGroup>({ items: logs }))

const aShownMedication = record<ShownMedication>(
  { name: orEmpty(text), frequency: orEmpty(text) },
  { dosage: figure, dosageUnit: text },
)

// Without its status a dose would count as not taken.
const aDose = record<ReportDose>(
  { status: word<EventStatus> },
  { medication: record({}, { externalId: id }), displayMedication: aShownMedication },
)

export const aDailyReport = reportOf<DailyAnswer>({
  feelings: groups,
  symptoms: groups,
  temperatures: groups,
  weights: groups,
  sleep: groups,
  bloodPressures: groups,
  medicationEvents: orNone(aDose),
  appointments: orNone(anAppointment),
  activities: orNone(aTotal),
  steps: orNone(aTotal),
})
