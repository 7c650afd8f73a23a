import { createAction } from '@reduxjs/toolkit'

export const setContactUsText = createAction<string>('SET_CONCTACT_US_TEXT')
