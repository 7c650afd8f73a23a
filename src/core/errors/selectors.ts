import type { WithErrors } from './types'

/** A new object for each failure, even if the message is the same. */
export const getNotice = ({ error }: WithErrors) => error
export const getErrorMessage = ({ error }: WithErrors) => error.message
