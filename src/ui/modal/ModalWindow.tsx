import { useLayoutEffect } from 'react'
import type { PropsWithChildren } from 'react'
import { Modal } from 'react-native'

import { shieldScreen } from '../touch/lastPress'
import { TouchRoot } from '../touch/TouchRoot'
import { ModalAround, useTurn } from './useTurn'

type Props = PropsWithChildren<{
  /** The phone's way back. */
  onRequestClose: () => void
}>

/** The layer over the whole app in which a modal is drawn, as soon as no other one is there. */
export function ModalWindow({ onRequestClose, children }: Props) {
  const { id, isOnTurn } = useTurn()
  useLayoutEffect(() => {
    if (isOnTurn) shieldScreen()
  }, [isOnTurn])
  if (!isOnTurn) return null

  return (
    <Modal
      navigationBarTranslucent
      onRequestClose={onRequestClose}
      statusBarTranslucent
      transparent
      visible
    >
      <TouchRoot>
        <ModalAround value={id}>{children}</ModalAround>
      </TouchRoot>
    </Modal>
  )
}
