const questionnaireTypes = {
  eq5d: 'EQ5D',
  bn20: 'BN20',
  factg: 'FACTG',
  qlqc30: 'QLQC30',
} as const

/** How many questions each standard questionnaire has. */
export const questionsAmountScheme: Partial<Record<string, number>> = {
  [questionnaireTypes.eq5d]: 6,
  [questionnaireTypes.bn20]: 20,
  [questionnaireTypes.factg]: 7,
  [questionnaireTypes.qlqc30]: 30,
}
