import type { PropsWithChildren } from 'react'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { ModalAround, useTurn } from './useTurn'

type Props = PropsWithChildren<{
  /** The phone's way back. */
  onRequestClose: () => void
}>

/** The layer over the whole app in which a modal is drawn, as soon as no other one is there. */
export function ModalWindow({ onRequestClose, children }: Props) {
  const { id, isOnTurn } = useTurn()
  if (!isOnTurn) return null

  return (
    <Modal
      navigationBarTranslucent
      onRequestClose={onRequestClose}
      statusBarTranslucent
      transparent
      visible
    >
      {/* On Android this layer lies outside the app's own root, which hears of no gesture in it. */}
      <GestureHandlerRootView>
        <ModalAround value={id}>{children}</ModalAround>
      </GestureHandlerRootView>
    </Modal>
  )
}
