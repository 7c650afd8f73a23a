import { useLayoutEffect } from 'react'
import type { PropsWithChildren } from 'react'
import { Modal } from 'react-native'

import { shieldAnswer } from '../touch/lastPress'
import { shieldPlace } from '../touch/shieldedPlaces'
import { TouchRoot } from '../touch/TouchRoot'
import { MODAL_FADE_TIME } from './useFade'
import { ModalAround, useTurn } from './useTurn'

type Props = PropsWithChildren<{
  /** The phone's way back. */
  onRequestClose: () => void
}>

const everywhere = { left: 0, top: 0, width: Infinity, height: Infinity }

/** The layer over the whole app in which a modal is drawn, as soon as no other one is there. */
export function ModalWindow({ onRequestClose, children }: Props) {
  const { id, isOnTurn } = useTurn()
  useLayoutEffect(() => {
    if (!isOnTurn) return
    shieldAnswer()
    // It may come unasked, while the user is pressing elsewhere.
    shieldPlace(everywhere, MODAL_FADE_TIME)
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
