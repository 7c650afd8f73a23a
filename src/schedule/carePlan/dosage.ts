const units = [
  'mg',
  'ml',
  'micrograms',
  'mg/ml',
  'dL',
  'drop',
  'gram',
  'mg/hr',
  'mg/m^2',
  'mmol',
  'mol',
  'nanograms',
  'capsule',
  'dose',
  'patch',
  'puff',
  'vial',
  'other',
  'unknown',
  'application',
] as const

export const medicationAmountUnits = units.map((id) => ({
  id,
  title: `app.mycare.medications.amountUnits.${id === 'other' ? 'otherDosage' : id}` as const,
}))

const HowToTakeMedication = {
  WITH_FOOD: 'WITH_FOOD',
  BEFORE_FOOD: 'BEFORE_FOOD',
  AFTER_FOOD: 'AFTER_FOOD',
  WITHOUT_FOOD: 'WITHOUT_FOOD',
  WITHOUT_WATER: 'WITHOUT_WATER',
  WITHOUT_MILK: 'WITHOUT_MILK',
  DO_NOT_CHEW: 'DO_NOT_CHEW',
  BEFORE_BEDTIME: 'BEFORE_BEDTIME',
  BEFORE_CHEMOTHERAPY: 'BEFORE_CHEMOTHERAPY',
  AFTER_CHEMOTHERAPY: 'AFTER_CHEMOTHERAPY',
  NOT_APPLICABLE: 'NOT_APPLICABLE',
} as const

export const medicationHowToTakeMethods = Object.values(HowToTakeMedication).map((id) => ({
  id,
  title: `app.mycare.medications.howToTakeMethods.${id}` as const,
}))
