import type { TranslationKey } from '@/i18n/types'

type Option = { id: string; value: TranslationKey }

/** The choices of the field that screens call "Sex". */
export const genderList: Option[] = [
  { id: 'MALE', value: 'app.common.genderList.MALE' },
  { id: 'FEMALE', value: 'app.common.genderList.FEMALE' },
  { id: 'OTHER', value: 'app.common.genderList.OTHER_GENDER' },
  { id: 'PREFER_NOT_TO_SAY', value: 'app.common.genderList.PREFER_NOT_TO_SAY' },
]
