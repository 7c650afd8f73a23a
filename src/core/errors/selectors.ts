import type { WithErrors } from './types'

export const getErrorMessage = ({ error }: WithErrors) => error.message
export const getPopUpTypeMessage = ({ error }: WithErrors) => error.popupType
