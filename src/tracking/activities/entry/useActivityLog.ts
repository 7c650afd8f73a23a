import { useDispatch, useSelector } from 'react-redux'

import { createErrorAction } from '@/core/errors/actions'
import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { getSelectedActivity } from '../../log/draftSelectors'
import { submitLogActivityRequest } from '../../log/submitRequests'

type Entry = Omit<Parameters<typeof submitLogActivityRequest>[0], 'logTypeId'>

/** What a form can do with its entry, for the activity that was chosen in the picker. */
export function useActivityLog() {
  const dispatch = useDispatch()
  const logTypeId = Number(useSelector(getSelectedActivity).id)
  return {
    save(entry: Entry) {
      dispatch(submitLogActivityRequest({ logTypeId, ...entry }))
    },
    refuse() {
      dispatch(createErrorAction(GENERAL_INPUT_ERROR_MESSAGE))
    },
  }
}
