import type { CancerTypeRecord } from '@/accounts/profile/cancerTypes/types'

const names = [
  'Bladder',
  'Bone',
  'Bowel',
  'Brain',
  'Breast',
  'Cervical',
  'Kidney',
  'Leukaemia',
  'Liver',
  'Lung',
  'Lymphoma',
  'Melanoma',
  'Myeloma',
  'Oesophageal',
  'Ovarian',
  'Pancreatic',
  'Prostate',
  'Sarcoma',
  'Stomach',
  'Testicular',
  'Thyroid',
  'Womb',
]

/** The cancer types that the account offers to choose from. */
export const cancerTypes: CancerTypeRecord[] = names.map((name) => ({
  id: name.toUpperCase(),
  value: name,
}))
