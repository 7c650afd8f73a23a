import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from './actions'

/** Reports once that a modal or a message is shown, however often it is drawn. */
export function useTrackedShowing(eventName: string) {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(trackMixpanelEvent({ eventName }))
  }, [dispatch, eventName])
}
