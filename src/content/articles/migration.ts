import type { StoredSlice } from '@/core/storedState/types'

export const articlesStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, isArticleOpenedExternally: false }),
  1: ({ articleOpenedExternallyTimestamp, ...stored }) => stored,
}
