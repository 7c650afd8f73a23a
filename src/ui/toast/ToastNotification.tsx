import { useEffect, useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'

import { clearToastNotification } from '@/core/errors/actions'
import { getNotice } from '@/core/errors/selectors'
import { Z_INDICES } from '../theme/layers'
import { ShowToast } from './showToast'
import { ToastCard } from './ToastCard'
import { getToast, hideToast, subscribeToToasts } from './toastOverlay'
import { useIsTopmost } from './useIsTopmost'

/** Shows the message that the error slice holds, and empties the slice once its toast is gone. */
function ToastHost() {
  const notice = useSelector(getNotice)
  const toast = useSyncExternalStore(subscribeToToasts, getToast)
  const dispatch = useDispatch()

  useEffect(() => {
    const { message, popupType } = notice
    const shown = getToast()?.notice
    // A modal that opens or closes meanwhile shows it for the rest of its time.
    if (shown === notice) return
    if (message && popupType) ShowToast(popupType, message, notice)
    // The error slice has withdrawn its message. Toasts that do not come from the slice stay.
    else if (shown) hideToast()
  }, [notice])

  useEffect(() => {
    const empty = () => {
      if (!getToast()?.notice) dispatch(clearToastNotification())
    }
    return subscribeToToasts(empty)
  }, [dispatch])

  return (
    <SafeAreaView edges={['top']} pointerEvents="box-none" style={styles.layer}>
      {toast && <ToastCard {...toast} />}
    </SafeAreaView>
  )
}

/** The place of the toasts. The root and every modal have one: only the topmost can be seen. */
export const ToastNotification = () => (useIsTopmost() ? <ToastHost /> : null)

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: Z_INDICES.ERROR_POPUP },
})
