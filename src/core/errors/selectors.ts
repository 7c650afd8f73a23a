import type { WithErrors } from './types'

/** Another one for each failure, though it says the same. */
export const getNotice = ({ error }: WithErrors) => error
export const getErrorMessage = ({ error }: WithErrors) => error.message
