/*
 * Builds the questionnaires that an account starts with, either just the two specs or a demo set.
 * The demo's days are counted from the given start in its zone, so its events lie around that day
 * whenever it is. The answers to the earlier event are logs that carry its id.
 */
import { addDays } from '@/core/time/dates'
import type { LogTime } from '@/core/time/logTime'
import { dayIn } from '@/core/time/zones'
import type { Start } from '@backend/core/state'
import { programmes } from '@backend/programmes/programmes'
import { hospitalVisits, weeklyCheckIn } from './specs'
import type { Questionnaires } from './types'

const project = {
  projectUuid: programmes.wellbeing.programId,
  projectName: programmes.wellbeing.name,
}

const earlierAnswers = {
  MOBILITY: 1,
  SELF_CARE: 1,
  USUAL_ACTIVITIES: 2,
  PAIN_DISCOMFORT: 3,
  ANXIETY_DEPRESSION: 2,
  HEALTH_TODAY: '0.65',
}

/**
 * A function, so that each call gives new lists which can be changed for one account alone.
 */
export const emptyQuestionnaires = (): Questionnaires => ({
  events: [],
  specs: [weeklyCheckIn, hospitalVisits],
  logs: [],
  answers: [],
  idsGiven: 0,
})

/** One answered four weeks ago, a standard one open from today, and a custom one since yesterday. */
export function demoQuestionnaires({ time, zone }: Start): Questionnaires {
  const day = (days: number) => addDays(dayIn(zone, time), days)
  // The day keeps the ids of the two EQ5D events apart. A start on 2026-10-23 makes the custom one
  // questionnaire-weekly-check-in-2026-10-22.
  const event = (questionnaireType: string, days: number, questionnaireTypeId?: string) => ({
    ...project,
    questionnaireUserEventId: `questionnaire-${questionnaireTypeId ?? questionnaireType}-${day(days)}`,
    questionnaireType,
    questionnaireTypeId,
    date: `${day(days)}T00:00:00.000Z`,
    responseWindow: 7,
  })
  const answered = event('EQ5D', -28)
  // The place gives both the logId, 1 to 6, and the minute, 10:00 to 10:05. The minute has room
  // for one digit, so this holds for up to ten answers.
  const logs = Object.entries(earlierAnswers).map(([logTypeIdentifier, value], place) => ({
    logId: place + 1,
    logTypeIdentifier,
    data: { value },
    date: `${day(-28)}T10:0${place}:00.000Z` as LogTime,
    questionnaireUserEventId: answered.questionnaireUserEventId,
  }))
  return {
    ...emptyQuestionnaires(),
    events: [answered, event('EQ5D', 0), event(weeklyCheckIn.title, -1, weeklyCheckIn.id)],
    logs,
    idsGiven: logs.length,
  }
}
