import type { WithModals } from './types'

export const getCurrentModal = ({ modals }: WithModals) => modals.currentModal
