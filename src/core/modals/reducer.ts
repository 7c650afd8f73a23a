import { createReducer } from '@reduxjs/toolkit'

import { anotherUserSignedIn, logUserOut } from '../signIn/actions'
import { closeModal, setCurrentModal, setModal } from './actions'
import { canModalMeetMultipleTimes, getModalPriority, isWarning } from './modalIds'
import type { ModalId } from './modalIds'
import type { ModalsState } from './types'

const initialState: ModalsState = { modalsList: [], currentModal: null }

const withQueue = (modalsList: ModalId[]): ModalsState => ({
  modalsList,
  currentModal: modalsList[0] ?? null,
})

/**
 * Only warnings stay in the queue when the app closes: the others would come back without their
 * records, or at the wrong moment.
 */
export const withWarningsAlone = ({ modalsList }: ModalsState) =>
  withQueue(modalsList.filter(isWarning))

function insertByPriority(queue: ModalId[], id: ModalId) {
  const priority = getModalPriority(id)
  const firstLower = queue.findIndex((queued) => getModalPriority(queued) < priority)
  const place = firstLower < 0 ? queue.length : firstLower
  return [...queue.slice(0, place), id, ...queue.slice(place)]
}

export const modalsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setModal, (state, { payload: id }) => {
      const queue = state.modalsList
      if (queue.includes(id) && !canModalMeetMultipleTimes(id)) return state
      return withQueue([...queue, id])
    })
    .addCase(setCurrentModal, (state, { payload: id }) =>
      state.modalsList.includes(id) ? state : withQueue(insertByPriority(state.modalsList, id)),
    )
    .addCase(closeModal, (state, { payload: id }) => {
      const place = state.modalsList.indexOf(id)
      return place < 0 ? state : withQueue(state.modalsList.filter((_, index) => index !== place))
    })
    // A warning stays readable after a sign-out, but the phone's next user must not see it.
    .addCase(logUserOut, withWarningsAlone)
    .addCase(anotherUserSignedIn, ({ modalsList }) =>
      withQueue(modalsList.filter((id) => !isWarning(id))),
    ),
)
