import { useDispatch } from 'react-redux'

import { setCurrentModal } from '@/core/modals/actions'
import { setSuggestLogEntry } from '@/settings/feedback/actions'
import type { SuggestedLogEntry } from '@/settings/feedback/types'

/** Opens the form on which the user suggests what a list lacks. */
export function useSuggestion(kind: SuggestedLogEntry) {
  const dispatch = useDispatch()
  return () => {
    dispatch(setSuggestLogEntry(kind))
    dispatch(setCurrentModal('ADD_LOG_ENTRY_MODAL'))
  }
}
