import { createAction } from '@reduxjs/toolkit'

import type { ModalId } from './modalIds'

/** Puts a modal at the end of the queue. */
export const setModal = createAction<ModalId>('SET_MODAL')
/** Puts a modal before those of lower priority. */
export const setCurrentModal = createAction<ModalId>('SET_CURRENT_MODAL')
export const closeModal = createAction<ModalId>('CLOSE_MODAL')
