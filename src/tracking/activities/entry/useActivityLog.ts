import { useDispatch, useSelector } from 'react-redux'

import { FRONT_END_ERROR_STATUS } from '@/core/errors/errorMapping'
import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { switchOnLoadingManually } from '@/core/loading/actions'
import { getSelectedActivity } from '../../log/draftSelectors'
import { submitLogActivityRequest } from '../../log/submitRequests'

type Entry = Omit<Parameters<typeof submitLogActivityRequest>[0], 'logTypeId'>

const invalidInput = { status: FRONT_END_ERROR_STATUS, message: GENERAL_INPUT_ERROR_MESSAGE }

/** What a form can do with its entry, for the activity that was chosen in the picker. */
export function useActivityLog() {
  const dispatch = useDispatch()
  const logTypeId = Number(useSelector(getSelectedActivity).id)
  return {
    save(entry: Entry) {
      dispatch(switchOnLoadingManually())
      dispatch(submitLogActivityRequest({ logTypeId, ...entry }))
    },
    refuse(entry: Entry) {
      dispatch(
        submitLogActivityRequest.failed({ payload: { logTypeId, ...entry }, ...invalidInput }),
      )
    },
  }
}
