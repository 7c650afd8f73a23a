import { startOfDay } from '@/core/time/days'
import { minuteOf } from '@/core/time/instants'
import { isMedicationItem, isQuestionnaireItem, keyOf } from '../events/kinds'
import { defineCurrentTimeBlockPosition } from '../events/order'
import type {
  AppointmentItem,
  MedicationItem,
  QuestionnaireItem,
  ScheduleEvent,
} from '../events/types'
import type { DayKind } from './dayKind'

const QUESTIONNAIRE_HOUR = 9

type Placed = { key: string; timestamp: number }

/** A row's `key` holds its kind: a dose and an appointment may have the same id. */
export type Row =
  | (Placed & { kind: 'currentTimeBlock' })
  | (Placed & { kind: 'questionnaire'; item: QuestionnaireItem })
  | (Placed & { kind: 'appointment'; item: AppointmentItem })
  | (Placed & { kind: 'dose'; item: MedicationItem; group: MedicationItem[] })

const questionnaireRow = (item: QuestionnaireItem, timestamp = item.timestamp): Row => ({
  kind: 'questionnaire',
  key: keyOf(item),
  timestamp,
  item,
})

/** Scheduled doses of one minute that stand alike share a card; an as-needed dose has its own. */
const groupOf = ({ medication, medicationEventId, timestamp, status }: MedicationItem) =>
  medication.frequency === 'AS_NEEDED' ? medicationEventId : `${minuteOf(timestamp)} ${status}`

function groupsOf(doses: MedicationItem[]) {
  const groups = new Map<string, MedicationItem[]>()
  for (const dose of doses) groups.set(groupOf(dose), [...(groups.get(groupOf(dose)) ?? []), dose])
  return groups
}

/**
 * The cards of a day's items; a group stands where its first dose does. Each dose keeps its row as it
 * joins another group: a screen reader loses its place with the card that it is on.
 */
export function cardRows(items: ScheduleEvent[]) {
  const groups = groupsOf(items.filter(isMedicationItem))
  return items.flatMap((item): Row[] => {
    const { timestamp } = item
    if (isQuestionnaireItem(item)) return [questionnaireRow(item)]
    if (!isMedicationItem(item)) {
      return [{ kind: 'appointment', key: keyOf(item), timestamp, item }]
    }
    const group = groups.get(groupOf(item))!
    if (item !== group[0]) return []
    return group.map((dose) => ({ kind: 'dose', key: keyOf(dose), timestamp, item: dose, group }))
  })
}

/** Whether a row ends its card: the doses of a group have one frame. */
export const endsCard = (row: Row) => row.kind !== 'dose' || row.item === row.group.at(-1)

/** Puts the present moment and the open questionnaires among the cards. */
export function rowsOfDay(
  cards: Row[],
  open: QuestionnaireItem[],
  dayKind: DayKind,
  now: number,
): Row[] {
  if (dayKind === 'future') {
    const inTheMorning = open.map((item) =>
      questionnaireRow(item, startOfDay(item.startDate).setHours(QUESTIONNAIRE_HOUR)),
    )
    return [...cards, ...inTheMorning].sort((a, b) => a.timestamp - b.timestamp)
  }
  const questionnaires = open.map((item) => questionnaireRow(item))
  if (dayKind === 'past') return [...cards, ...questionnaires]

  const position = defineCurrentTimeBlockPosition(cards, now)
  const block: Row = { kind: 'currentTimeBlock', key: 'currentTimeBlock', timestamp: now }
  return [...cards.slice(0, position), block, ...questionnaires, ...cards.slice(position)]
}

export const hasLogFromAbroad = (items: ScheduleEvent[], homeZone: string) =>
  items.some((item) => 'log' in item && !!item.log?.timezone && item.log.timezone !== homeZone)
