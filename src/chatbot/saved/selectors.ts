import type { SavedState } from './types'

export const getSavedChats = ({ saved }: { saved: SavedState }) => saved.chats
