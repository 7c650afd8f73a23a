import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Toast from 'react-native-toast-message'
import type { ToastConfig } from 'react-native-toast-message'
import { useDispatch, useSelector } from 'react-redux'

import { clearToastNotification } from '../../core/errors/actions'
import { POPUP_TYPES } from '../../core/errors/popupTypes'
import { getErrorMessage, getPopUpTypeMessage } from '../../core/errors/selectors'
import { Z_INDICES } from '../theme/layers'
import { ToastCard } from './ToastCard'
import { ShowToast } from './showToast'
import { useIsTopmost } from './useIsTopmost'

const views: ToastConfig = {
  [POPUP_TYPES.INFO]: ({ text1 }) => (
    <ToastCard
      kind="Info"
      text={text1}
      backgroundColor="primary_purple"
      textColor="background_white"
    />
  ),
  [POPUP_TYPES.ERROR]: ({ text1 }) => (
    <ToastCard
      kind="Error"
      text={text1}
      backgroundColor="background_purple_3"
      textColor="accent_redAlert"
    />
  ),
  [POPUP_TYPES.SUCCESS_CUSTOM]: ({ text1 }) => (
    <ToastCard
      kind="Success"
      text={text1}
      backgroundColor="primary_green"
      textColor="primary_white"
    />
  ),
  [POPUP_TYPES.EMPTY]: () => null,
}

/** Shows the message that the error slice holds, and empties the slice once its toast is gone. */
function ToastHost() {
  const message = useSelector(getErrorMessage)
  const kind = useSelector(getPopUpTypeMessage)
  const dispatch = useDispatch()

  useEffect(() => {
    if (message && kind) ShowToast(kind, message)
    else dispatch(clearToastNotification())
  }, [message, kind, dispatch])

  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Toast config={views} onHide={() => dispatch(clearToastNotification())} />
    </View>
  )
}

/** The place of the toasts. The root and every modal have one: only the topmost can be seen. */
export const ToastNotification = () => (useIsTopmost() ? <ToastHost /> : null)

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: Z_INDICES.ERROR_POPUP },
})
