import type { WeightUnitId } from '@/accounts/user/units'
import {
  boolean,
  date,
  figure,
  id,
  listOf,
  number,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { Reader } from '@/core/reading/readers'
import { anAppointment } from '@/schedule/carePlan/readers'
import type { EventStatus } from '@/schedule/carePlan/types'
import { aLogEntry, symptomLevels } from '@/tracking/log/readers'
import type { BloodPressureData, LogClass } from '@/tracking/log/types'
import type {
  ActivityTotal,
  DailyAnswer,
  LogGroup,
  PeriodAnswer,
  ReportActivity,
  ReportDay,
  ReportDose,
  ReportMedication,
  ReportSymptom,
  ShownMedication,
} from './answers'

type Adherence = NonNullable<PeriodAnswer['medicationAdherence']>
type StepsTotal = NonNullable<PeriodAnswer['stepsTotal']>

/** The rest of a report is worth reading without one of its lists. */
const anyOf = <Entry>(read: Reader<Entry>) => or(listOf(read), [])

const items = anyOf(aLogEntry)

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
  { log: aSymptomType, items, count: or(number, 0) },
  { grade: number },
)

const anActivityType = record<ActivityTotal['log']>({ identifier: word, name: orEmpty(text) })
const anActivity = record<ReportActivity>({
  log: anActivityType,
  total: figure,
  count: or(number, 0),
})
const aTotal = record<ActivityTotal>({ log: anActivityType, total: figure })

const aDay = record<ReportDay>({ date, count: or(number, 0), items })

const aMedication = record<ReportMedication>(
  { name: orEmpty(text), frequency: orEmpty(text), total: or(number, 0) },
  { dosage: figure, dosageUnit: text, taken: number, skipped: number, missed: number },
)

const adherence = record<Adherence>(
  {},
  {
    medications: listOf(aMedication),
    taken: number,
    total: number,
    asNeeded: number,
    adherence: number,
    skipped: number,
  },
)

const bloodPressure = record<BloodPressureData>({ systolic: figure, diastolic: figure })

export const aPeriodReport = record<PeriodAnswer>({
  symptoms: anyOf(aSymptom),
  activities: anyOf(anActivity),
  steps: anyOf(aTotal),
  stepsTotal: or(record<StepsTotal>({}, { dailyAvg: figure, total: figure }), null),
  days: anyOf(aDay),
  temperatures: anyOf(record({ items, avg: or(figure, 0) })),
  weights: anyOf(record({ items, avg: or(figure, 0), unit: orEmpty<WeightUnitId>(text) })),
  sleep: anyOf(record({ items, avgScore: or(figure, null), avgSleepDuration: or(figure, 0) })),
  bloodPressures: anyOf(record({ items, avg: or(bloodPressure, null) })),
  medicationAdherence: or(adherence, null),
})

const groups = anyOf(record<LogGroup>({ items }))

const aShownMedication = record<ShownMedication>(
  { name: orEmpty(text), frequency: orEmpty(text) },
  { dosage: figure, dosageUnit: text },
)

const aDose = record<ReportDose>(
  { status: orEmpty<EventStatus>(text) },
  { medication: record({}, { externalId: id }), displayMedication: aShownMedication },
)

export const aDailyReport = record<DailyAnswer>({
  feelings: groups,
  symptoms: groups,
  temperatures: groups,
  weights: groups,
  sleep: groups,
  bloodPressures: groups,
  medicationEvents: anyOf(aDose),
  appointments: anyOf(anAppointment),
  activities: anyOf(aTotal),
  steps: anyOf(aTotal),
})
