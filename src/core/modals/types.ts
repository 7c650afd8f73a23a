import type { ModalId } from './modalIds'

export type ModalsState = {
  /** The queue; its head is on screen. */
  modalsList: ModalId[]
  currentModal: ModalId | null
}

export type WithModals = { modals: ModalsState }
