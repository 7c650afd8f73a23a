import { useDispatch, useSelector } from 'react-redux'

import { removeSavedChat, setChatBot } from './actions'
import { Saved } from './Saved'
import { getSavedChats } from './selectors'

export function SavedContainer() {
  const dispatch = useDispatch()
  return (
    <Saved
      chats={useSelector(getSavedChats)}
      onOpen={(flow) => dispatch(setChatBot(flow))}
      onRemove={(flow) => dispatch(removeSavedChat(flow))}
    />
  )
}
