/**
 * Turns maps from key to English label into lists of key and value pairs. Object.entries keeps the
 * order written here, as no key looks like a whole number, so moving a line moves the choice.
 */
const keyed = (labels: Record<string, string>) =>
  Object.entries(labels).map(([key, value]) => ({ key, value }))

export const howToTake = keyed({
  WITH_FOOD: 'With food',
  BEFORE_FOOD: 'Before food',
  AFTER_FOOD: 'After food',
  WITHOUT_FOOD: 'On empty stomach',
  WITHOUT_WATER: 'Without water',
  WITHOUT_MILK: 'Without milk',
  DO_NOT_CHEW: 'Do not chew',
  BEFORE_BEDTIME: 'Before bedtime',
  BEFORE_CHEMOTHERAPY: 'Before chemotherapy',
  AFTER_CHEMOTHERAPY: 'After chemotherapy',
  NOT_APPLICABLE: 'N/A',
})

export const skipReasons = keyed({
  MED_NOT_WITH_ME: "I don't have the medication with me",
  SIDE_EFFECTS: 'Side effects',
  ADVISED_BY_CLINICIAN: 'Advised by my clinician',
  OTHER: 'Other',
})
