import type { OfferedFlow } from '../types'

/** Every chat that was offered and not removed, the newest first. */
export type SavedState = { chats: OfferedFlow[] }
