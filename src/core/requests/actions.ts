import { createAction } from '@reduxjs/toolkit'

import type { RequestAction } from './types'

/** The run of a request is over, and neither its success nor its failure was sent. */
export const requestEndedWithoutAnswer = createAction<RequestAction>('REQUEST_ENDED_WITHOUT_ANSWER')
