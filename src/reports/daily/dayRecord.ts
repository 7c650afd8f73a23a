import type { CalendarDate } from '@/core/time/dates'
import { getIsStepsItem } from '@/tracking/log/steps'
import type { LogEntry } from '@/tracking/log/types'
import { emptyDailyAnswer } from '../answers'
import type { ActivityTotal, DailyAnswer, LogGroup, Read, ReportDose } from '../answers'
import { groupBy, mean, readFigure } from '../figures'
import { formatDosage } from '../medications/dosage'
import type { DailyActivity, DailyMedication, DayLists, SectionKey, SelectedDay } from './types'

const formatItems = (groups: LogGroup[]) => groups.flatMap(({ items }) => items)

const formatDailyActivity = ({ log, total }: ActivityTotal): DailyActivity => ({
  logId: log.identifier,
  logType: log.identifier,
  logTypeName: log.name,
  data: getIsStepsItem(log.identifier) ? { value: total } : { durationMins: total },
})

// Medications without an id are told apart by their names, or their doses would count as one's.
const medicationKey = ({ medication, displayMedication }: ReportDose) =>
  String(medication?.externalId ?? displayMedication?.name)

// Added up, "4 doses of 30 mg" might be one of them and three of 5 mg.
const doseKey = ({ displayMedication }: ReportDose) =>
  JSON.stringify([
    formatDosage(displayMedication?.dosage, displayMedication?.dosageUnit),
    displayMedication?.frequency === 'AS_NEEDED',
  ])

const countsOf = (doses: ReportDose[]): DailyMedication => ({
  medication: doses[0].medication,
  displayMedication: doses[0].displayMedication,
  total: doses.length,
  loggedAmount: doses.filter(({ status }) => status === 'LOGGED').length,
})

/** A row for each strength of a medication, and one for those of its doses that are as needed. */
const byMedication = (doses: ReportDose[]) =>
  Object.values(groupBy(doses, medicationKey))
    .flatMap((own) => Object.values(groupBy(own, doseKey)))
    .map(countsOf)

/** In the order in which the sections stand. */
const listsOf = (answer: DailyAnswer): DayLists => ({
  feeling: formatItems(answer.feelings),
  symptoms: formatItems(answer.symptoms),
  temperature: formatItems(answer.temperatures),
  weight: formatItems(answer.weights),
  medications: byMedication(answer.medicationEvents),
  activities: [...answer.activities, ...answer.steps].map(formatDailyActivity),
  appointments: answer.appointments,
  sleep: formatItems(answer.sleep),
  bloodPressures: formatItems(answer.bloodPressures),
})

const getAverageFeeling = (feelings: LogEntry[]) =>
  mean(feelings.map(({ data }) => readFigure(data.value)).filter(Number.isFinite))

/** The sections that hold something come first. */
function getDailyLogsOrder(lists: DayLists) {
  const keys = Object.keys(lists) as SectionKey[]
  return [...keys.filter((key) => lists[key].length), ...keys.filter((key) => !lists[key].length)]
}

export function dayRecordOf(date: CalendarDate, answer: Read<DailyAnswer>): SelectedDay {
  const values = listsOf(answer)
  return {
    date,
    values,
    averageFeeling: getAverageFeeling(values.feeling),
    logsOrder: getDailyLogsOrder(values),
    unread: answer.unread,
  }
}

export const noDay: SelectedDay = {
  date: null,
  values: listsOf(emptyDailyAnswer),
  averageFeeling: null,
  logsOrder: [],
  unread: [],
}
