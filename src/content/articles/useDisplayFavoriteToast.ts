import { useEffect } from 'react'
import { useSelector } from 'react-redux'

import { ShowToast } from '@/ui/toast/showToast'
import { getConfirmationMessage, getIsConfirmationDisplayed } from './selectors'

/** Confirms each change of a heart while the screen is there. */
export function useDisplayFavoriteToast() {
  const isDisplayed = useSelector(getIsConfirmationDisplayed)
  const message = useSelector(getConfirmationMessage)
  useEffect(() => {
    if (isDisplayed) ShowToast('SUCCESS_CUSTOM', message)
  }, [isDisplayed, message])
}
