import { object, string } from 'yup'

import { I18n } from '@/i18n/I18n'

export const INVITE_CODE_LENGTH = 8

const lengthMessage = () =>
  I18n.t('app.onboarding.inviteCode.codeLength', { length: INVITE_CODE_LENGTH })

export const inviteCodeValidationSchema = object({
  inviteCode: string()
    .trim()
    .required('app.onboarding.inviteCode.codeRequired')
    .length(INVITE_CODE_LENGTH, lengthMessage),
})
