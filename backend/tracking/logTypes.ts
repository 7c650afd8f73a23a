import { STEPS_TYPES_IDS } from '@/tracking/log/steps'
import type { LogClass, LogType } from '@/tracking/log/types'
import { Refusal } from '@backend/core/refusal'
import { identifierOf, symptomTypes } from './symptomTypes'

const singleTypes: [identifier: string, name: string, logClass: LogClass][] = [
  ['FEELING', 'Feeling', 'FEELING'],
  ['TEMPERATURE', 'Temperature', 'TEMPERATURE'],
  ['WEIGHT', 'Weight', 'WEIGHT'],
  ['WAKEUP_FEELING', 'Sleep', 'SLEEP'],
  ['BLOOD_PRESSURE', 'Blood pressure', 'BLOOD_PRESSURE'],
  ['WATER', 'Water', 'NUTRITION'],
  ['MOOD', 'Mood', 'MOOD'],
  [STEPS_TYPES_IDS.ios, 'Steps (Apple Health)', 'ACTIVITY'],
  [STEPS_TYPES_IDS.android, 'Steps (Google Fit)', 'ACTIVITY'],
  [STEPS_TYPES_IDS.fitbit, 'Steps (Fitbit)', 'ACTIVITY'],
]

const MANUAL_STEPS = 'Steps'
const NO_LONGER_OFFERED = 'Aerobics'

const activities = [
  NO_LONGER_OFFERED,
  'Badminton',
  'Cycling',
  'Dancing',
  'Gardening',
  'Golf',
  'Hiking',
  'Housework',
  'Meditation',
  'Physiotherapy',
  'Pilates',
  'Running',
  MANUAL_STEPS,
  'Strength training',
  'Stretching',
  'Swimming',
  'Tai chi',
  'Tennis',
  'Walking',
  'Yoga',
]

const FIRST_ACTIVITY_ID = 21

/** All that can be logged; activities and symptoms are each in alphabetical order. */
export const logTypes: LogType[] = [
  ...singleTypes.map(([identifier, name, logClass], index) => ({
    logTypeId: index + 1,
    identifier,
    name,
    logClass,
  })),
  ...activities.map((name, index): LogType => ({
    logTypeId: FIRST_ACTIVITY_ID + index,
    identifier: name === MANUAL_STEPS ? STEPS_TYPES_IDS.manual : identifierOf(name),
    name,
    logClass: 'ACTIVITY',
    deprecated: name === NO_LONGER_OFFERED,
  })),
  ...symptomTypes,
]

/** The type with this id or identifier; a request that names an unknown one is refused. */
export function logTypeOf(name: number | string) {
  const type = logTypes.find(
    ({ logTypeId, identifier }) => name === logTypeId || name === identifier,
  )
  if (!type) throw new Refusal(422, { msg: 'Unknown log type' })
  return type
}
