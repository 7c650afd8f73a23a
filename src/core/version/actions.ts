import { createAction } from '@reduxjs/toolkit'

/** The user was offered this version. */
export const updateLatestVersionPrompt = createAction<string>('UPDATE_LATEST_VERSION_PROMPT')
