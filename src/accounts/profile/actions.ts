import { createAction } from '@reduxjs/toolkit'

import type { Territory } from '@/i18n/territories'
import type { CompleteProfileState } from './types'

export const setCompleteProfileData = createAction<Partial<CompleteProfileState>>(
  'SET_COMPLETE_PROFILE_DATA',
)
export const resetCompleteProfileData = createAction('RESET_COMPLETE_PROFILE_DATA')
export const setIsProfileCompleted = createAction<boolean | undefined>('SET_IS_PROFILE_COMPLETED')
export const setSelectedTerritory = createAction<Territory>('SET_SELECTED_TERRITORY')
