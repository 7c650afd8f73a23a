import { createAction } from '@reduxjs/toolkit'

export const setAndroidHideAppPreview = createAction<boolean>('SET_ANDROID_HIDE_APP_PREVIEW')
