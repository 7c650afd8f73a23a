import { createReducer } from '@reduxjs/toolkit'

import { logUserOut } from '@/core/signIn/actions'
import { addCatalogueCases } from './catalogueReducer'
import { addDayCases } from './dayReducer'
import { addDraftCases } from './draftsReducer'
import { addPromptCases } from './promptsReducer'
import { newLogState } from './state'

// The app may have run for days: a fresh state has the day and the times of this moment.
const freshState = () => newLogState(new Date())

export const logReducer = createReducer(freshState, (builder) => {
  builder.addCase(logUserOut, ({ warnings }) => ({ ...freshState(), warnings }))
  addCatalogueCases(builder)
  addDayCases(builder)
  addDraftCases(builder)
  addPromptCases(builder)
})
