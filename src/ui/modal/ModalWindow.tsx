import { useLayoutEffect } from 'react'
import type { PropsWithChildren } from 'react'
import { Modal } from 'react-native'

import { MeetHeading } from '../text/MeetHeading'
import { useTitle } from '../text/useTitle'
import { shieldScreen } from '../touch/hastyPresses'
import { isScreenShielded } from '../touch/shieldedPlaces'
import { TouchRoot } from '../touch/TouchRoot'
import { ModalAround, useTurn } from './useTurn'

type Props = PropsWithChildren<{
  name?: string
  isWarning?: boolean
  /** The phone's way back. */
  onRequestClose: () => void
}>

/** The layer over the whole app in which a modal is drawn, as soon as no other one is there. */
export function ModalWindow({ name, isWarning = false, onRequestClose, children }: Props) {
  const { id, isOnTurn } = useTurn()
  const { meetHeading, beginReading } = useTitle(id)
  useLayoutEffect(() => {
    if (isOnTurn) shieldScreen({ isWarning })
  }, [isOnTurn, isWarning])
  if (!isOnTurn) return null

  // The back key may have been meant for the keyboard: it must not close a new warning.
  const goBack = () => {
    if (!isWarning || !isScreenShielded()) onRequestClose()
  }

  return (
    <Modal
      aria-label={name}
      navigationBarTranslucent
      onRequestClose={goBack}
      onShow={beginReading}
      statusBarTranslucent
      transparent
      visible
    >
      <TouchRoot>
        <ModalAround value={id}>
          <MeetHeading value={meetHeading}>{children}</MeetHeading>
        </ModalAround>
      </TouchRoot>
    </Modal>
  )
}
