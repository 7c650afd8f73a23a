import type { WithContactUs } from './types'

export const getContactUsText = ({ contactUs }: WithContactUs) => contactUs.text
export const getIsContactUsSending = ({ contactUs }: WithContactUs) => contactUs.isSending
