import type { TranslationKey } from '@/i18n/types'

type Option = { id: string; value: TranslationKey }

/** The choices of the field that screens call "Sex". */
export const genderList: Option[] = [
  { id: 'MALE', value: 'app.common.genderList.MALE' },
  { id: 'FEMALE', value: 'app.common.genderList.FEMALE' },
  { id: 'OTHER', value: 'app.common.genderList.OTHER_GENDER' },
  { id: 'PREFER_NOT_TO_SAY', value: 'app.common.genderList.PREFER_NOT_TO_SAY' },
]

export const cancerStageList: Option[] = [
  { id: 'NA', value: 'app.common.cancerStagesList.NOT_APPLICABLE' },
  { id: 'STAGE_1', value: 'app.common.cancerStagesList.STAGE_1' },
  { id: 'STAGE_2', value: 'app.common.cancerStagesList.STAGE_2' },
  { id: 'STAGE_3', value: 'app.common.cancerStagesList.STAGE_3' },
  { id: 'STAGE_4', value: 'app.common.cancerStagesList.STAGE_4' },
]

const ethnicities = [
  'WHITE_BRITISH',
  'WHITE_IRISH',
  'GYPSY',
  'WHITE_OTHER',
  'MIXED_WHITE_BLACK_CARIBBEAN',
  'MIXED_WHITE_BLACK_AFRICAN',
  'MIXED_WHITE_ASIAN',
  'OTHER_MIXED_MULTIPLE_ETHNIC',
  'INDIAN',
  'PAKISTANI',
  'BANGLADESHI',
  'CHINESE',
  'OTHER_ASIAN',
  'BLACK_AFRICAN',
  'BLACK_CARIBBEAN',
  'OTHER_BLACK_AFRICAN_CARIBBEAN',
  'ARAB',
  'OTHER_ETHNIC',
  'PREFER_NOT_TO_SAY',
] as const

export const ethnicityList: Option[] = ethnicities.map((id) => ({
  id,
  value: `app.common.ethnicity.${id}`,
}))

/** An ethnicity that the app doesn't offer counts as none. */
export const formatEthnicity = (value: string) => ethnicities.find((id) => id === value) ?? null
