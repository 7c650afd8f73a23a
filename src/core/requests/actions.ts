import { createAction } from '@reduxjs/toolkit'

import type { RequestAction } from './types'

/** Ends a request that gets neither a success nor a failure, such as one that a sign-out has cut short. */
export const requestEndedWithoutAnswer = createAction<RequestAction>('REQUEST_ENDED_WITHOUT_ANSWER')
