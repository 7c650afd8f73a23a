import type { BloodPressureData, Figure } from '../../log/types'

/** Empty for a normal reading. One that is both low and high counts as low. */
export function getBloodPressureType(diastolic: Figure, systolic: Figure) {
  if (Number(diastolic) < 60 || Number(systolic) < 90) return 'low'
  return Number(diastolic) >= 90 || Number(systolic) >= 140 ? 'high' : ''
}

export const areNumbersSwapped = ({ systolic, diastolic }: BloodPressureData) =>
  Number(diastolic) > Number(systolic)
