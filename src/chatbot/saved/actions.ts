import { createAction } from '@reduxjs/toolkit'

import type { OfferedFlow } from '../types'

export const removeSavedChat = createAction<OfferedFlow>('REMOVE_SAVED_CHAT')
/** Opens a saved chat again. */
export const setChatBot = createAction<OfferedFlow>('SET_CHAT_BOT')
