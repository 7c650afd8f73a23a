import {
  questionnaireStepIndexToLogTypeIdScheme,
  questionOf,
  questionsAmountScheme,
  supportedQuestionnaires,
} from './registry'

// Phones hold answers under these steps, and the backend under these log types.
test.each([
  ['EQ5D', 6, 'MOBILITY', 2, 1],
  ['EQ5D', 6, 'HEALTH_TODAY', 8, 6],
  ['BN20', 20, '1_UNCERTAIN_FUTURE', 2, 31],
  ['BN20', 20, '18_WEAKENSS_LEGS', 19, 48],
  ['FACTG', 7, '7_SPEND_TIME_IN_BED', 8, 7],
  ['QLQC30', 30, '6_LIMITED_WORK_OR_DAILY_ACTIVITIES', 8, 6],
  ['QLQC30', 30, '16_CONSTIPATED', 19, 16],
  ['QLQC30', 30, '30_OVERALL_QUALITY_OF_LIFE_RATE', 34, 30],
] as const)(
  '%s has %i questions, and asks %s at step %i as number %i',
  (id, amount, logType, step, number) => {
    expect(questionsAmountScheme[id]).toBe(amount)
    expect(questionnaireStepIndexToLogTypeIdScheme[id]?.get(logType)).toBe(step)
    expect(questionOf(supportedQuestionnaires[id][step])?.index).toBe(number)
  },
)
