import { createReducer } from '@reduxjs/toolkit'

import { getCancerTypesRequest } from './requests'
import type { CancerTypesState } from './types'

const initialState: CancerTypesState = { list: [] }

export const cancerTypesReducer = createReducer(initialState, (builder) =>
  builder.addCase(getCancerTypesRequest.succeeded, (state, { response }) => {
    state.list = response.data.cancers
  }),
)
